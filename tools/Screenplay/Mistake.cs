namespace Screenplay;

/// <summary>An error in a screenplay, with its location.</summary>
public sealed record Mistake(string File, int Line, string Text)
{
    public override string ToString() => $"{File}:{Line}: {Text}";
}
