namespace Modules.Match3;

/// <summary>A rule, and the cell of the sheet that it selects, counted from the lower left.</summary>
public readonly record struct TilePattern(int SpriteX, int SpriteY, PatternRule Rule);
