using System.Numerics;

namespace Engine.Drawing;

/// <summary>A sprite over a rectangle of the interface; without a sprite a plain area of its colour.</summary>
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

    /// <summary>Takes the sprite's place while a control shows its state.</summary>
    internal Sprite? StateSprite
    {
        set => Reshape(ref stateSprite, value);
    }

    public DrawMode DrawMode
    {
        get => drawMode;
        set => Reshape(ref drawMode, value);
    }

    /// <summary>Keeps the sprite's proportions and stands in the middle of the rectangle.</summary>
    public bool KeepsAspect
    {
        get => keepsAspect;
        set => Reshape(ref keepsAspect, value);
    }

    /// <summary>Where a filled image grows to.</summary>
    public FillDirection FillDirection
    {
        get => fillDirection;
        set => Reshape(ref fillDirection, value);
    }

    /// <summary>The share of a filled image that is shown, from 0 to 1.</summary>
    public float FillAmount
    {
        get => fillAmount;
        set => Reshape(ref fillAmount, Math.Clamp(value, 0, 1));
    }

    /// <summary>Gives the rectangle the size of the sprite.</summary>
    public void SetNativeSize()
    {
        if (sprite is not null)
            RectTransform.Size = sprite.Size / sprite.PixelsPerUnit;
    }

    protected override void Build(Mesh mesh)
    {
        var place = new Rect(RectTransform.Min, RectTransform.Max);
        if (place.IsEmpty)
            return;

        if ((stateSprite ?? sprite) is { } shown)
        {
            if (keepsAspect)
                place = Fit(place, shown.Size);
            SpriteShape.Add(mesh, shown, place, drawMode);
        }
        else
            mesh.AddQuad(place, new Rect(Vector2.Zero, Vector2.One), Color.White);
        if (drawMode == DrawMode.Filled)
            ImageFill.Cut(mesh, place, fillDirection, fillAmount);
    }

    static Rect Fit(Rect place, Vector2 size)
    {
        var scale = place.Size / size;
        return Rect.Around(place.Center, size * MathF.Min(scale.X, scale.Y));
    }
}
