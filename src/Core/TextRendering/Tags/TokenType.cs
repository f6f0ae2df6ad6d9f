namespace Modules.TextRendering;

/// <summary>The kinds of <see cref="TextTagToken"/>.</summary>
public enum TokenType
{
    Invalid = 0,
    Words = 1,
    BoldStart = 2,
    BoldEnd = 3,
    ItalicStart = 4,
    ItalicEnd = 5,
    ColorStart = 6,
    ColorEnd = 7,
}
