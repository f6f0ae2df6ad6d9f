namespace Modules.Match3.Notation;

/// <summary>A line and column in a level's text, counted from 1.</summary>
public readonly record struct TextPosition(int Line, int Column)
{
    public static readonly TextPosition Start = new(1, 1);

    public override string ToString() => $"({Line},{Column})";
}
