/*
 * Adds tint, scrolling and mirroring to the shared pose and motion. SetPose and Move both apply
 * the record's look; Move does it before the tweens start, so that a colour or fade tween leaves
 * from the record's colour.
 */
using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Tweens;

namespace Modules.Story;

/// <summary>Poses, moves, tints and scrolls a <see cref="SpriteObject"/>.</summary>
public class SpriteObjectController(SpriteObject sprite) : StoryObjectController<StateSpriteObjectData>(sprite.Transform)
{
    const string ScrollVelocityName = "_ScrollVelocity";

    readonly SpriteRenderer spriteRenderer = sprite.SpriteRenderer;

    public override bool IsLeftOriented
    {
        // Flips the picture in the renderer and not by a negative scale, so scale tweens and
        // mirroring do not disturb each other.
        get => spriteRenderer.IsFlippedX;
        set => spriteRenderer.IsFlippedX = value;
    }

    public Vector2 ScrollVelocity
    {
        get => spriteRenderer.Values.GetVector(ScrollVelocityName).AsVector2();
        set => spriteRenderer.Values.Set(ScrollVelocityName, value);
    }

    public Color Color
    {
        get => spriteRenderer.Color;
        set => spriteRenderer.Color = value;
    }

    public override void SetPose(StateSpriteObjectData data)
    {
        base.SetPose(data);
        SetLook(data);
    }

    public override void Move(StateSpriteObjectData data, Action? callback)
    {
        SetLook(data);
        base.Move(data, callback);
    }

    protected override Tween TryGetColorTweener(StateSpriteObjectData data, TweenInfo tweenInfo) =>
        spriteRenderer.ColorTo(data.targetColor, tweenInfo.duration);

    protected override Tween TryGetFadeTweener(StateSpriteObjectData data, TweenInfo tweenInfo) =>
        spriteRenderer.FadeTo(data.targetColor.a, tweenInfo.duration);

    void SetLook(StateSpriteObjectData data)
    {
        // Scrolling changes at once, since no tween type covers it, whereas the colour may go on
        // to be tweened.
        ScrollVelocity = data.scrollVelocity;
        Color = data.color;
    }
}
