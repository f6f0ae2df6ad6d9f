using Engine;

namespace Modules.Match3.Data;

/// <summary>One row of a generator: an object, how many of it to make, and the row's weight in the draw.</summary>
public class GeneratedBoardObjectData : IEquatable<GeneratedBoardObjectData>
{
    public BoardObjectData? ObjectData;
    public float Chance;
    public int MinCount;

    /// <summary>The upper limit of copies, inclusive.</summary>
    public int MaxCount;

    public GeneratedBoardObjectData() { }

    public GeneratedBoardObjectData(BoardObjectData? objectData, float chance, int minCount, int maxCount)
    {
        ObjectData = objectData;
        Chance = chance;
        MinCount = minCount;
        MaxCount = maxCount;
    }

    /// <summary>A shallow copy: the object data is shared.</summary>
    public GeneratedBoardObjectData Clone() => new(ObjectData, Chance, MinCount, MaxCount);

    public bool Equals(GeneratedBoardObjectData? that) =>
        this == that || that is not null
            && Floats.AreNearlyEqual(Chance, that.Chance)
            && MinCount == that.MinCount
            && MaxCount == that.MaxCount
            && (ObjectData?.Equals(that.ObjectData) ?? that.ObjectData is null);
}
