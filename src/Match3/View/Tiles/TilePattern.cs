using Engine.Drawing;

namespace Modules.Match3;

/// <summary>A rule, and the cell of the sheet that it selects, counted from the lower left.</summary>
public readonly record struct TilePattern(int SpriteX, int SpriteY, PatternRule Rule)
{
    public Sprite? GetSprite(Sprites8x8 spriteMap) => spriteMap[SpriteX, SpriteY];

    public bool Match(TileNeighbors tile) =>
        Match(Rule.HostValue, tile.HostValue)
        && Match(Rule.Neighbor0Value, tile.Neighbor0Value)
        && Match(Rule.Neighbor1Value, tile.Neighbor1Value)
        && Match(Rule.Neighbor2Value, tile.Neighbor2Value);

    static bool Match(PatternCheck check, bool tileValue) => check == PatternCheck.DontCare || tileValue == (check == PatternCheck.Presented);
}
