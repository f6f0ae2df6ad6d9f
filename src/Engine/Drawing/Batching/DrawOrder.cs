namespace Engine.Drawing;

/// <summary>A sort key for the draw order across all cameras; the larger is in front. Hit tests use the reverse order.</summary>
public readonly record struct DrawOrder(ulong Camera, UInt128 Entry, int IndexInCanvas) : IComparable<DrawOrder>
{
    /// <summary>The key of a renderer or canvas as a camera draws it; with a null camera it is in front of everything.</summary>
    public static DrawOrder Of<T>(T component, Camera? camera, int indexInCanvas = 0) where T : Component, ISorted =>
        new(KeyOf(camera), KeyOf(component.SortingLayer, component.SortingOrder, component.Transform.Position.Z, component.Id), indexInCanvas);

    /// <summary>The key of a component that isn't drawn, which sorts like a sprite on the default layer.</summary>
    public static DrawOrder Of(Component component, Camera camera) =>
        new(KeyOf(camera), KeyOf(SortingLayers.Default, 0, component.Transform.Position.Z, component.Id), 0);

    /// <summary>Packs the sort criteria into one number: layer, order, larger z first, older first.</summary>
    internal static UInt128 KeyOf(int sortingLayer, int sortingOrder, float z, int id)
    {
        var upper = (ulong)SortingLayers.RankOf(sortingLayer) << 32 | (uint)sortingOrder ^ 0x80000000u;
        var lower = (ulong)~Ordered(z) << 32 | (uint)id;
        return new UInt128(upper, lower);
    }

    public int CompareTo(DrawOrder other) =>
        Camera != other.Camera ? Camera.CompareTo(other.Camera)
        : Entry != other.Entry ? Entry.CompareTo(other.Entry)
        : IndexInCanvas.CompareTo(other.IndexInCanvas);

    public static bool operator <(DrawOrder one, DrawOrder other) => one.CompareTo(other) < 0;
    public static bool operator >(DrawOrder one, DrawOrder other) => one.CompareTo(other) > 0;

    static ulong KeyOf(Camera? camera) =>
        camera is null ? ulong.MaxValue : (ulong)((uint)camera.order ^ 0x80000000u) << 32 | (uint)camera.Id;

    /// <summary>Maps a float to an unsigned integer that sorts the same way.</summary>
    static uint Ordered(float value)
    {
        var bits = BitConverter.SingleToUInt32Bits(value + 0f);
        return (bits & 0x80000000u) != 0 ? ~bits : bits | 0x80000000u;
    }
}
