using Engine.Drawing;

namespace Modules.Match3;

/// <summary>Chooses the sprite of a quarter: the first of its rules that matches decides.</summary>
public sealed class TilePatternCollection(bool useDiagonalBridge)
{
    readonly TilePattern[][] patternsByQuarter = new TilePatternCollectionAutoFiller(useDiagonalBridge).AllQuarters();
    Sprite? fakeSingleSprite;
    TileNeighbors.Position fakeSingleSpriteSelector;

    /// <summary>The quarter's sprite; null when no rule matches or the sheet lacks that part.</summary>
    public Sprite? GetTileSprite(TileNeighbors tile, Sprites8x8 spriteMap)
    {
        if (fakeSingleSprite is not null)
            return GetFakeSprite(tile);

        foreach (var pattern in patternsByQuarter[(int)tile.TileInCellPosition])
            if (pattern.Match(tile))
                return pattern.GetSprite(spriteMap);
        return null;
    }

    /// <summary>Replaces the rules by one sprite on one quarter of each cell of the layer, as the level editor draws it.</summary>
    public void SetFakeSprite(Sprite? sprite, TileNeighbors.Position selector)
    {
        fakeSingleSprite = sprite;
        fakeSingleSpriteSelector = selector;
    }

    Sprite? GetFakeSprite(TileNeighbors tile) => tile.HostValue && tile.TileInCellPosition == fakeSingleSpriteSelector ? fakeSingleSprite : null;
}
