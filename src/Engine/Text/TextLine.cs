namespace Engine.Text;

/// <summary>A line of a text; its end index is exclusive. Its width excludes trailing spaces.</summary>
readonly record struct TextLine(int Start, int End, float Width, bool EndsParagraph);
