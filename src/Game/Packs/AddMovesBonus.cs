using Modules.Match3;

namespace Quenlith;

/// <summary>Adds moves to the level in play.</summary>
public sealed class AddMovesBonus(int count) : ProductEntity(count)
{
    public override void Apply() => Match3Manager.Instance.AddExtraMoves(Count);

    public override string GetName() => $"\"turns\": {Count}";
}
