using System.Numerics;
using Engine.Drawing;

namespace Modules.Match3;

/// <summary>The sprite of a piece of a cookie's way, and the corners that it fits.</summary>
public sealed class WaySpriteSettings
{
    public List<DirectionPair> suitableCornerPairs = [];
    public Sprite? sprite;

    /// <summary>Whether a listed pair has these directions in this order.</summary>
    public bool IsSuitable(Vector3 firstDirection, Vector3 secondDirection) =>
        suitableCornerPairs.Exists(pair => pair.firstDirection == firstDirection && pair.secondDirection == secondDirection);

    public void ApplyToImage(SpriteRenderer component) => component.Sprite = sprite;
}
