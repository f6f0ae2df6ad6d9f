using Engine.Drawing;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop.Painting;

/// <summary>Copies a picture to a texture on the graphics card in strips, so that no frame has to wait for all of it.</summary>
/// <param name="firstLevel">The mip level of the picture that becomes the texture's largest.</param>
sealed class TextureTransfer(Texture2D target, PictureLevels levels, int firstLevel)
{
    /// <summary>Takes about a millisecond, even without a graphics card.</summary>
    const int StripBytes = 1 << 20;

    int level;
    int row;

    internal bool IsDone => level == target.LevelCount;

    internal void CopyStrip()
    {
        var width = Math.Max(1, target.Width >> level);
        var height = Math.Max(1, target.Height >> level);
        var rows = Math.Clamp(StripBytes / (width * sizeof(uint)), 1, height - row);
        target.SetData(level, new Rectangle(0, row, width, rows), levels.Pixels[firstLevel + level],
            row * width * sizeof(uint), rows * width * sizeof(uint));

        row += rows;
        if (row < height)
            return;

        level++;
        row = 0;
    }
}
