namespace Screenplay;

/// <summary>Something wrong with a story, and where it is written.</summary>
public sealed record Mistake(string File, int Line, string Text)
{
    public override string ToString() => $"{File}:{Line}: {Text}";
}
