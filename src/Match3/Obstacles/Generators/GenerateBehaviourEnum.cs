namespace Modules.Match3;

/// <summary>What becomes of the items of a launch that found no cell.</summary>
[Flags]
public enum GenerateBehaviourEnum
{
    None = 0,
    OnHit = 1,

    /// <summary>They are tried again when a turn has ended.</summary>
    OnTurnEnd = 2,

    /// <summary>The generator's logic gets them.</summary>
    OnGeneratorLogicCall = 4,
}
