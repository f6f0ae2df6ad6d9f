using Engine.Drawing;

namespace Stage;

/// <summary>Pictures of one size, reduced and laid out in rows on one sheet.</summary>
static class ContactSheet
{
    const int Gap = 6;
    const int Channels = 4;

    /// <param name="reduction">The factor by which the pictures are scaled down.</param>
    internal static Picture Of(IReadOnlyList<Picture> pictures, int columns, int reduction)
    {
        var cellWidth = pictures[0].Width / reduction + Gap;
        var cellHeight = pictures[0].Height / reduction + Gap;
        var rows = (pictures.Count + columns - 1) / columns;
        var sheet = new Picture(columns * cellWidth - Gap, rows * cellHeight - Gap);
        Array.Fill(sheet.Pixels, byte.MaxValue);
        for (var i = 0; i < pictures.Count; i++)
            Paste(pictures[i], reduction, sheet, i % columns * cellWidth, i / columns * cellHeight);

        return sheet;
    }

    static void Paste(Picture picture, int reduction, Picture sheet, int left, int top)
    {
        for (var y = 0; y < picture.Height / reduction; y++)
            for (var x = 0; x < picture.Width / reduction; x++)
                for (var channel = 0; channel < Channels; channel++)
                    sheet.Pixels[((top + y) * sheet.Width + left + x) * Channels + channel] =
                        Average(picture, x * reduction, y * reduction, reduction, channel);
    }

    static byte Average(Picture picture, int left, int top, int side, int channel)
    {
        var sum = 0;
        for (var y = top; y < top + side; y++)
            for (var x = left; x < left + side; x++)
                sum += picture.Pixels[(y * picture.Width + x) * Channels + channel];

        return (byte)(sum / (side * side));
    }
}
