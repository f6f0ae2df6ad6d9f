namespace Modules.Match3.Checks;

/// <summary>A rule that a level breaks, and where.</summary>
public sealed record LevelFinding(LevelRule Rule, LevelPlace Place, string Text)
{
    /// <summary>The place and the rule alone, as lists of expected findings name them.</summary>
    public string Key => $"{Place}: {Rule}";

    public override string ToString() => $"{Key}: {Text}";
}
