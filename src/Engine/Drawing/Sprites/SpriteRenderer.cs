using System.Numerics;

namespace Engine.Drawing;

/// <summary>A sprite in the world, with its pivot at the object's position.</summary>
public sealed class SpriteRenderer : Renderer
{
    [Stored] Sprite? sprite;
    [Stored] DrawMode drawMode;
    [Stored] Vector2 size;
    [Stored] bool isFlippedX;
    [Stored] bool isFlippedY;

    public Sprite? Sprite
    {
        get => sprite;
        set => Reshape(ref sprite, value);
    }

    /// <summary>Sliced and tiled sprites take <see cref="Size"/>, others the size of the sprite.</summary>
    public DrawMode DrawMode
    {
        get => drawMode;
        set => Reshape(ref drawMode, value);
    }

    /// <summary>In units; the sprite's own size until it is set.</summary>
    public Vector2 Size
    {
        get => size != default || sprite is null ? size : sprite.Size / sprite.PixelsPerUnit;
        set => Reshape(ref size, value);
    }

    public bool IsFlippedX
    {
        get => isFlippedX;
        set => Reshape(ref isFlippedX, value);
    }

    public bool IsFlippedY
    {
        get => isFlippedY;
        set => Reshape(ref isFlippedY, value);
    }

    protected override void Build(Mesh mesh)
    {
        if (sprite is null)
            return;

        var extent = drawMode is DrawMode.Sliced or DrawMode.Tiled ? Size : sprite.Size / sprite.PixelsPerUnit;
        var place = new Rect(-sprite.Pivot * extent, (Vector2.One - sprite.Pivot) * extent);
        SpriteShape.Add(mesh, sprite, place, drawMode);
        if (!isFlippedX && !isFlippedY)
            return;

        var sides = new Vector3(isFlippedX ? -1 : 1, isFlippedY ? -1 : 1, 1);
        foreach (ref var vertex in mesh.Vertices)
            vertex.position *= sides;
    }
}
