using System.Numerics;
using Engine;
using Engine.Tweens;
using static Modules.Match3.Sounds.SoundsLibrary;

namespace Modules.Match3;

/// <summary>A jar of paint rises from its box and throws its colour at random pieces.</summary>
sealed class PaintSpray(Board board, BigObjectPartObject jar, ObjectColor color) : IEntityLocker
{
    const float PartPopUpTime = 0.6f;
    const float PopUpScale = 1.4f;
    const float PopUpDepth = 10;
    const float TrailDelay = 0.05f;
    const float MuzzleHeight = 40;

    /// <summary>The jar is done this many seconds before its last drop lands.</summary>
    const float EndLead = 0.3f;

    int dropsInFlight;

    Vector3 MuzzleOffset => Vector3.UnitY * MuzzleHeight * jar.Transform.WorldScale.X;

    public static bool IsCellColoringAvailable(Cell cell, ObjectColor changeColor) =>
        cell is { DenyContentMatching: false, DenyContentToBeMoved: false, Content: { DestroyingType: DestroyingType.None, IsMatching: false } piece }
        && piece.Color != ObjectColor.None && piece.Color != changeColor
        && !cell.IsBonusLocked() && !cell.IsRocketLocked();

    public void Play(int mostDrops, Action? callback)
    {
        PopUp();
        var candidates = board.Cells(isLevelPart: true).ToList().FindAll(cell => cell.IsActiveAndNotSpawner && IsCellColoringAvailable(cell, color));
        SceneObject? muzzle = null;
        var flightTime = 0f;
        if (candidates.Count > 0)
        {
            Match3LevelsManager.Host.PlayAudioClip(SfxType.PaintsColoring);
            muzzle = Visuals.Library[ColoredFxType.PaintBoxMuzzle, color, jar.Transform, jar.Transform.Position + MuzzleOffset];
            flightTime = Visuals.Library.Curves(CurvePlacement.PaintTrailStart).Time + Visuals.Library.Curves(CurvePlacement.PaintTrailFinish).Time;
        }

        while (candidates.Count > 0 && dropsInFlight < mostDrops)
        {
            var cell = Match3LevelsManager.Instance.GetRandomObjectFrom(candidates)!;
            candidates.Remove(cell);
            Throw(cell, PartPopUpTime + TrailDelay * dropsInFlight++);
        }

        BoardObjectLogic.CallWithDelay(board, flightTime + TrailDelay * dropsInFlight + PartPopUpTime - EndLead, () =>
        {
            muzzle?.Find<FxHandler>()?.StopFx(isCleanup: false);
            callback?.Invoke();
        });
    }

    void PopUp()
    {
        jar.Owner.SetLayerWithChildren(DefaultTargetCollector.InterfaceLayer);
        jar.Transform.Position -= Vector3.UnitZ * PopUpDepth;
        Match3TweenManager.AddTween(jar.Transform.ScaleTo(PopUpScale, PartPopUpTime).Ease(Ease.OutBack), jar.Owner.Scene);
    }

    void Throw(Cell cell, float delay)
    {
        cell.LockBonus(this);
        cell.LockFalling(this);
        cell.Content!.MoveModule.Enabled = false;
        cell.Content.FallModule.Enabled = false;
        BoardObjectLogic.CallWithDelay(board, delay, () => Animators.CurvedDropTrail(jar.Transform, MuzzleOffset, cell.Transform.Position,
            ColoredFxType.PaintBoxTrail, color, CurvePlacement.PaintTrailStart, CurvePlacement.PaintTrailFinish, () => Paint(cell)));
    }

    void Paint(Cell cell)
    {
        cell.Content?.Color = color;
        cell.Content?.UpdateView();
        cell.UnlockBonus(this);
        cell.UnLockFalling(this);
        if (--dropsInFlight == 0)
            board.MatchManager.Match();
        Visuals.Library.Play(ColoredFxType.PaintBoxSplash, color, null, cell.Transform.Position);
    }
}
