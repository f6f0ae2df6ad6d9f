using Engine;
using Engine.Drawing;
using Engine.Tweens;
using Modules.Match3.Animations;

namespace Modules.Match3;

/// <summary>The end of a plain piece: it shrinks and fades, frees its cell shortly before it is gone, and is then killed.</summary>
sealed class PieceFade(BoardObject piece)
{
    /// <summary>The share of the fade after which the next piece may fall into the cell.</summary>
    const float ShareInCell = 0.85f;

    Sequence? sequence;

    public bool IsPlaying => sequence is not null;

    public void Play(Board board, DamageInfo? damage)
    {
        var curve = IsBlast(damage) ? CurvePlacement.ObjectDestroyByBooster : CurvePlacement.ObjectDestroy;
        var seconds = Visuals.Library.Curves(curve).Time;
        var tweens = Match3LevelsManager.Host.ObjectDestroyingObjectTween;
        piece.MoveModule.StopBounce();
        sequence = new Sequence()
            .Wait(seconds)
            .Join(FadeOut(tweens, piece.VisualComponent.ShadowSprite, curve))
            .Join(FadeOut(tweens, piece.VisualComponent.Sprite, curve))
            .Join(tweens?.GetDestroyScaleTween(piece.Transform, piece.Transform.LocalScale, curve))
            .Join(new Sequence().Wait(seconds * ShareInCell).Call(piece.TryClearMyCell))
            .Call(() =>
            {
                sequence = null;
                piece.Kill(board);
            });
        Match3TweenManager.AddTween(sequence, piece.Owner.Scene);
    }

    /// <summary>Stops the fade of a piece that is killed or becomes something else, so that it cannot end the object's next life.</summary>
    public void Cancel()
    {
        if (sequence is null)
            return;

        sequence.Kill();
        sequence = null;
        piece.Transform.LocalScale = BoardObject.DefaultScale;
        piece.VisualComponent.Sprite.Color = Color.White;
        piece.VisualComponent.ShadowSprite?.Color = Color.White;
    }

    static bool IsBlast(DamageInfo? damage) =>
        damage is { boosterType: not BoosterType.None } or { inLevelBoosterType: InLevelBoosterType.Hammer or InLevelBoosterType.Rollers };

    static Tween? FadeOut(IDestroyingObjectTween? tweens, SpriteRenderer? sprite, CurvePlacement curve) =>
        sprite is null ? null : tweens?.GetDestroyColorTween(sprite, sprite.Color, curve);
}
