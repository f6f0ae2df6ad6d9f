using System.Numerics;

namespace Engine.Drawing;

/// <summary>Draws a sprite over its rectangle, or a solid colour if it has no sprite.</summary>
public sealed class Image : Graphic
{
    [Stored] Sprite? sprite;
    [Stored] DrawMode drawMode;
    [Stored] bool keepsAspect;
    [Stored] FillDirection fillDirection;
    [Stored] float fillAmount = 1;
    Sprite? stateSprite;

    public Sprite? Sprite
    {
        get => sprite;
        set => Reshape(ref sprite, value);
    }

    /// <summary>Overrides the sprite while a control shows its state.</summary>
    internal Sprite? StateSprite
    {
        set => Reshape(ref stateSprite, value);
    }

    public DrawMode DrawMode
    {
        get => drawMode;
        set => Reshape(ref drawMode, value);
    }

    /// <summary>Whether the sprite keeps its aspect ratio, centred in the rectangle.</summary>
    public bool KeepsAspect
    {
        get => keepsAspect;
        set => Reshape(ref keepsAspect, value);
    }

    public FillDirection FillDirection
    {
        get => fillDirection;
        set => Reshape(ref fillDirection, value);
    }

    /// <summary>The fraction of a filled image that is shown, from 0 to 1.</summary>
    public float FillAmount
    {
        get => fillAmount;
        set => Reshape(ref fillAmount, Math.Clamp(value, 0, 1));
    }

    /// <summary>Resizes the rectangle to the sprite's size.</summary>
    public void SetNativeSize()
    {
        if (sprite is not null)
            RectTransform.Size = sprite.Size / sprite.PixelsPerUnit;
    }

    protected override void Build(Mesh mesh)
    {
        var area = new Rect(RectTransform.Min, RectTransform.Max);
        if (area.IsEmpty)
            return;

        if ((stateSprite ?? sprite) is { } shown)
        {
            if (keepsAspect)
                area = Fit(area, shown.Size);
            SpriteShape.Add(mesh, shown, area, drawMode);
        }
        else
            mesh.AddQuad(area, new Rect(Vector2.Zero, Vector2.One), Color.White);
        if (drawMode == DrawMode.Filled)
            ImageFill.Cut(mesh, area, fillDirection, fillAmount);
    }

    static Rect Fit(Rect area, Vector2 size)
    {
        var scale = area.Size / size;
        return Rect.Around(area.Center, size * MathF.Min(scale.X, scale.Y));
    }
}
