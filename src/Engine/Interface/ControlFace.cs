using System.Numerics;
using Engine.Drawing;
using Engine.Tweens;

namespace Engine.Interface;

/// <summary>Animates a control's tint and scale between its states.</summary>
sealed class ControlFace(Control control)
{
    Tween? change;
    float scale = 1;
    Vector3 restScale;
    Vector3 shownScale;

    internal void Show(ControlStyle look, ControlState state, bool atOnce)
    {
        change?.Kill();
        var face = control.Face;
        if (face is Image image)
            image.StateSprite = look.SpriteOf(state);

        var fromTint = face?.tint ?? Color.White;
        var toTint = look.ColorOf(state);
        var fromScale = scale;
        var toScale = look.ScaleOf(state);
        if (atOnce || look.duration <= 0)
            Set(face, toTint, toScale);
        else if (fromTint != toTint || fromScale != toScale)
            change = Tween.Run(look.duration, way => Set(face, Color.Lerp(fromTint, toTint, way), float.Lerp(fromScale, toScale, way)))
                .Ease(Ease.OutQuad).Unscaled().WithTarget(control);
    }

    void Set(Graphic? face, Color tint, float newScale)
    {
        if (face is not null)
            face.tint = tint;
        if (newScale == scale)
            return;

        var transform = control.Transform;
        if (scale == 1)
            restScale = shownScale = transform.LocalScale;

        scale = newScale;
        if (transform.LocalScale == shownScale)
            transform.LocalScale = shownScale = restScale * newScale;
    }
}
