namespace Modules.Match3.Notation;

/// <summary>A level's text cannot be read; the message says what was expected at the position.</summary>
public sealed class NotationException(TextPosition position, string message) : Exception(message)
{
    public TextPosition Position => position;
}
