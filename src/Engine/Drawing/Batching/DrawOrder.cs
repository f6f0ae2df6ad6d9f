namespace Engine.Drawing;

/// <summary>
/// The place of something in the order of drawing, over all cameras: the larger lies in front. Touches go against it.
/// </summary>
public readonly record struct DrawOrder(ulong Camera, UInt128 Entry, int Place) : IComparable<DrawOrder>
{
    /// <summary>Of a renderer or a canvas as a camera draws it; without a camera it lies on top of all.</summary>
    public static DrawOrder Of<T>(T thing, Camera? camera, int place = 0) where T : Component, ISorted =>
        new(KeyOf(camera), KeyOf(thing.SortingLayer, thing.SortingOrder, thing.Transform.Position.Z, thing.Id), place);

    /// <summary>Of something that isn't drawn: it counts as a plain sprite at its place.</summary>
    public static DrawOrder Of(Component thing, Camera camera) =>
        new(KeyOf(camera), KeyOf(SortingLayers.Default, 0, thing.Transform.Position.Z, thing.Id), 0);

    /// <summary>Layer, order, then the larger z first, then the older first, in one number.</summary>
    internal static UInt128 KeyOf(int sortingLayer, int sortingOrder, float z, int id)
    {
        var upper = (ulong)SortingLayers.RankOf(sortingLayer) << 32 | (uint)sortingOrder ^ 0x80000000u;
        var lower = (ulong)~Ordered(z) << 32 | (uint)id;
        return new UInt128(upper, lower);
    }

    public int CompareTo(DrawOrder other) =>
        Camera != other.Camera ? Camera.CompareTo(other.Camera)
        : Entry != other.Entry ? Entry.CompareTo(other.Entry)
        : Place.CompareTo(other.Place);

    public static bool operator <(DrawOrder one, DrawOrder other) => one.CompareTo(other) < 0;
    public static bool operator >(DrawOrder one, DrawOrder other) => one.CompareTo(other) > 0;

    static ulong KeyOf(Camera? camera) =>
        camera is null ? ulong.MaxValue : (ulong)((uint)camera.order ^ 0x80000000u) << 32 | (uint)camera.Id;

    /// <summary>A number whose order without a sign is that of the float.</summary>
    static uint Ordered(float value)
    {
        var bits = BitConverter.SingleToUInt32Bits(value + 0f);
        return (bits & 0x80000000u) != 0 ? ~bits : bits | 0x80000000u;
    }
}
