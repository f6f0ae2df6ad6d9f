namespace Engine.Text;

/// <summary>A line of a text, from its first letter to before the end. Its width leaves out the blanks that it ends with.</summary>
readonly record struct TextLine(int Start, int End, float Width, bool EndsParagraph);
