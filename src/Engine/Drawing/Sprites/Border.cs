namespace Engine.Drawing;

/// <summary>The widths of a border or padding on its four sides.</summary>
public readonly record struct Border(float Left, float Bottom, float Right, float Top);
