namespace Modules.Match3.Data;

/// <summary>An alternative record for the contents of a gift; it converts to <see cref="GeneratorData"/>.</summary>
public class GiftData : ExternalBoardObjectData
{
    /// <summary>How many slots one draw picks.</summary>
    public int ObjectsCount;

    public GiftObject[]? Objects;

    public override GiftData Clone() => new() { ObjectsCount = ObjectsCount, Objects = Objects?.ToArray() };

    public GeneratorData ToGeneratorData() =>
        new(ObjectsCount, [.. (Objects ?? []).Select(slot => slot.ToGeneratedBoardObjectData())]);
}
