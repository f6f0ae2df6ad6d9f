namespace Modules.Match3.Checks;

/// <summary>A rule that a level breaks, and where.</summary>
public sealed record LevelFinding(LevelRule Rule, LevelPlace Place, string Text)
{
    /// <summary>Whether the board would crash or never come to rest. With other findings a level plays, if not as it was meant to.</summary>
    public bool IsFatal { get; init; } = Rule is LevelRule.Complete or LevelRule.Known or LevelRule.Colors or LevelRule.BigObjects
        or LevelRule.Gravity or LevelRule.Objects
        or LevelRule.Generators or LevelRule.ToyRockets or LevelRule.HeartWays or LevelRule.HiddenThings;

    /// <summary>The location and the rule alone, as lists of expected findings name them.</summary>
    public string Key => $"{Place}: {Rule}";

    public override string ToString() => $"{Key}: {Text}";
}
