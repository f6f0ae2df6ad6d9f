using Engine.Formats;
using SkiaSharp;

namespace Content.Pictures;

/// <summary>
/// Cuts a drawing of a surface into the 8 x 8 quarter tiles from which any outline of that surface is built. It shows a ring of 3 x 3
/// cells around an empty one, with half a cell of margin on every side for the border.
/// </summary>
static class TileSheet
{
    public const int Tiles = 8;

    /// <summary>
    /// The tiles row by row from the upper left, named by their number: "Board/surface/00" to "Board/surface/63". Each measures
    /// one unit.
    /// </summary>
    public static List<(Pixels Pixels, SpriteRecord Sprite)> Cut(Pixels sheet, string path, float density)
    {
        var texels = sheet.Width / Tiles;
        var length = texels / density;
        return Enumerable.Range(0, Tiles * Tiles).Select(number => (
            sheet.Cut(SKRectI.Create(number % Tiles * texels, number / Tiles * texels, texels, texels)),
            new SpriteRecord
            {
                path = $"{path}/{number:00}",
                width = texels,
                height = texels,
                fullWidth = length,
                fullHeight = length,
                pixelsPerUnit = length,
            })).ToList();
    }
}
