/*
 * Gives effects their shared tints and turns a piece's colour into the tint of its burst. Lighter
 * moves each channel half of the way to 1, so red (1, 0.24, 0.38) becomes (1, 0.62, 0.69).
 */
using Engine;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>The colours of effects.</summary>
static class Palette
{
    /// <summary>
    /// Also the result of Of for a value without a case there, so that it gets a tint instead of an
    /// exception.
    /// </summary>
    internal static readonly Color Cream = new(1, 0.95f, 0.85f);
    internal static readonly Color Gold = new(1, 0.83f, 0.35f);
    internal static readonly Color Rose = new(1, 0.55f, 0.7f);
    internal static readonly Color Sky = new(0.55f, 0.88f, 1);

    /// <summary>The full colour of a piece.</summary>
    internal static Color Of(ObjectColor color) => color switch
    {
        ObjectColor.Yellow => new Color(1, 0.82f, 0.16f),
        ObjectColor.Green => new Color(0.42f, 0.86f, 0.24f),
        ObjectColor.Red => new Color(1, 0.24f, 0.38f),
        ObjectColor.Blue => new Color(0.24f, 0.75f, 1),
        ObjectColor.Violet => new Color(0.84f, 0.53f, 1),
        ObjectColor.Orange => new Color(1, 0.58f, 0.17f),
        ObjectColor.DarkBlue => new Color(0.38f, 0.48f, 1),
        _ => Cream,
    };

    /// <summary>The colour halfway to white.</summary>
    internal static Color Lighter(this Color color) => Color.Lerp(color, Color.White, 0.5f);
}
