namespace Modules.Match3;

/// <summary>The surfaces that are drawn from tile sheets. Not used by the game.</summary>
public enum TilemapType
{
    None = 0,
    Background = 1,
    Carpet = 2,
    Web = 3,
    Grass = 4,
    Oil = 5,
}
