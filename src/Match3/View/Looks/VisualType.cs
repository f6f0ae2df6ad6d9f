namespace Modules.Match3;

/// <summary>How an entity is drawn.</summary>
public enum VisualType
{
    /// <summary>As part of one continuous surface, see <see cref="TilemapUnitsManager"/>.</summary>
    Tile = 0,
    Sprite = 1,

    /// <summary>By a skeleton.</summary>
    Animation = 2,
}
