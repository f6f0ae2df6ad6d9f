namespace Engine.Drawing;

/// <summary>Widths of a rim at its four sides.</summary>
public readonly record struct Border(float Left, float Bottom, float Right, float Top);
