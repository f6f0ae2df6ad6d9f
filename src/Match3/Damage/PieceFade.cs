using Engine;
using Engine.Drawing;
using Engine.Tweens;
using Modules.Match3.Animations;

namespace Modules.Match3;

/// <summary>The end of a plain piece: it shrinks and fades, frees its cell shortly before it is gone, and is then killed.</summary>
sealed class PieceFade(BoardObject piece)
{
    /// <summary>The fraction of the fade after which the next piece may fall into the cell.</summary>
    const float ShareInCell = 0.85f;

    Tween? shadowFade;
    Tween? spriteFade;
    Tween? shrinking;
    Tween? timer;

    public bool IsPlaying => timer is not null;

    public void Play(Board board, DamageInfo? damage)
    {
        var curve = IsBlast(damage) ? CurvePlacement.ObjectDestroyByBooster : CurvePlacement.ObjectDestroy;
        var tweens = Match3LevelsManager.Host.ObjectDestroyingObjectTween;
        piece.MoveModule.StopBounce();
        shadowFade = Start(FadeOut(tweens, piece.VisualComponent.ShadowSprite, curve));
        spriteFade = Start(FadeOut(tweens, piece.VisualComponent.Sprite, curve));
        shrinking = Start(tweens?.GetDestroyScaleTween(piece.Transform, piece.Transform.LocalScale, curve));
        timer = Start(Tween.Run(Visuals.Library.Curves(curve).Time, (piece, board), Advance));
    }

    /// <summary>Stops the fade of a piece that is killed or replaced, so that it cannot kill the object after it is reused.</summary>
    public void Cancel()
    {
        if (timer is null)
            return;

        shadowFade?.Kill();
        spriteFade?.Kill();
        shrinking?.Kill();
        timer.Kill();
        timer = null;
        piece.Transform.LocalScale = BoardObject.DefaultScale;
        piece.VisualComponent.Sprite.Color = Color.White;
        piece.VisualComponent.ShadowSprite?.Color = Color.White;
    }

    static void Advance((BoardObject Piece, Board Board) fading, float progress)
    {
        if (progress >= ShareInCell)
            fading.Piece.TryClearMyCell();
        if (progress >= 1)
            fading.Piece.Kill(fading.Board);
    }

    static bool IsBlast(DamageInfo? damage) =>
        damage is { boosterType: not BoosterType.None } or { inLevelBoosterType: InLevelBoosterType.Hammer or InLevelBoosterType.Rollers };

    static Tween? FadeOut(IDestroyingObjectTween? tweens, SpriteRenderer? sprite, CurvePlacement curve) =>
        sprite is null ? null : tweens?.GetDestroyColorTween(sprite, sprite.Color, curve);

    /// <summary>With the piece as its target the tween outlives a landing, which kills the tweens of transform and sprite.</summary>
    Tween? Start(Tween? tween) => piece.Registered(tween?.WithTarget(piece));
}
