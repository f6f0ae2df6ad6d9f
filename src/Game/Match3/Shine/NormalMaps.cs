using System.Numerics;
using Engine;
using Engine.Drawing;

namespace Quenlith.Match3;

/// <summary>
/// Generates the normal maps by which a sweep of light bends over a sprite. Red points right, green down and blue at the viewer.
/// </summary>
static class NormalMaps
{
    const int Size = 64;

    /// <summary>A rounded body that fills the given share of the sprite's width and height.</summary>
    internal static Texture Dome(Vector2 share) => new(Size, Size, () =>
    {
        var picture = new Picture(Size, Size);
        for (var y = 0; y < Size; y++)
            for (var x = 0; x < Size; x++)
                picture[x, y] = Encode(DomeNormal((new Vector2(x + 0.5f, y + 0.5f) * 2 / Size - Vector2.One) / share));
        return picture;
    });

    /// <summary>The normal of a unit hemisphere; outside of it, that of its rim.</summary>
    static Vector3 DomeNormal(Vector2 point) => Vector3.Normalize(new Vector3(point, MathF.Sqrt(MathF.Max(1 - point.LengthSquared(), 0))));

    static Color Encode(Vector3 normal) => new((normal.X + 1) / 2, (normal.Y + 1) / 2, (normal.Z + 1) / 2);
}
