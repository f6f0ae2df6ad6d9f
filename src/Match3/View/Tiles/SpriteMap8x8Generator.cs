using Engine.Drawing;

namespace Modules.Match3;

/// <summary>Lays the sprites of a cut picture out as a sheet, leaving out the optional parts that the picture lacks.</summary>
public static class SpriteMap8x8Generator
{
    /// <summary>Corner, outer and inner parts are optional; a dot is always there.</summary>
    static readonly string[] rowsFromTop =
    [
        "COOOOOOC",
        "O......O",
        "O......O",
        "O..II..O",
        "O..II..O",
        "O......O",
        "O......O",
        "COOOOOOC",
    ];

    /// <param name="sprites">The parts that are present, row by row from the upper left. Too few leave the rest empty.</param>
    public static Sprites8x8 GetMap(Sprite[] sprites, bool hasOuter, bool hasInner, bool hasCorners)
    {
        var sheet = new Sprites8x8();
        var next = 0;
        for (var row = 0; row < Sprites8x8.Size; row++)
            for (var x = 0; x < Sprites8x8.Size; x++)
                if (IsPresent(rowsFromTop[row][x]) && next < sprites.Length)
                    sheet[x, Sprites8x8.Size - 1 - row] = sprites[next++];
        return sheet;

        bool IsPresent(char part) => part switch
        {
            'C' => hasCorners,
            'O' => hasOuter,
            'I' => hasInner,
            _ => true,
        };
    }
}
