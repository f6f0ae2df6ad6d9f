namespace Modules.Match3;

/// <summary>The kinds of effects that exist once for each colour.</summary>
public enum ColoredFxType
{
    None = 0,
    PaintBoxTrail = 1,
    PaintBoxSplash = 2,
    PaintBoxMuzzle = 3,
    ColoredCrateDestroy = 4,
    PieceBurst = 5,
}
