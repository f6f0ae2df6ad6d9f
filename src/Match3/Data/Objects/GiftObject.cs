namespace Modules.Match3.Data;

/// <summary>One slot of a <see cref="GiftData"/>.</summary>
public class GiftObject
{
    public BoardObjectData? ObjectData;
    public float Chance;
    public int MinCount;
    public int MaxCount;

    public GiftObject() { }

    public GiftObject(BoardObjectData? objectData, float chance, int minCount, int maxCount)
    {
        ObjectData = objectData;
        Chance = chance;
        MinCount = minCount;
        MaxCount = maxCount;
    }

    public GiftObject Clone() => new(ObjectData, Chance, MinCount, MaxCount);

    public GeneratedBoardObjectData ToGeneratedBoardObjectData() => new(ObjectData, Chance, MinCount, MaxCount);
}
