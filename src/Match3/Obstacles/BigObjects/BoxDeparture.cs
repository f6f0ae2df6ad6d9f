using System.Numerics;
using Engine;
using Engine.Tweens;
using static Modules.Match3.Sounds.SoundsLibrary;

namespace Modules.Match3;

/// <summary>An empty box frees its cells and flies off the screen. The turn waits until it is gone.</summary>
public sealed class BoxDeparture : IEntityLocker
{
    /// <summary>Seconds for which the box stays while its last part flies off.</summary>
    const float Delay = 0.65f;

    readonly Board board;
    readonly BoardObject box;

    BoxDeparture(Board board, BoardObject box)
    {
        this.board = board;
        this.box = box;
    }

    public static BoxDeparture DetachAndPlayEffect(Board board, BoardObject boardObject)
    {
        var departure = new BoxDeparture(board, boardObject);
        board.LockBoardDamaging(departure);
        Match3TweenManager.AddTween(new Sequence().Wait(Delay).Call(departure.LiftOff), board.Owner.Scene);
        return departure;
    }

    /// <summary>Flies an object off the screen. The signs mirror the hop with which it starts.</summary>
    public static void PlayEffect(BoardObject boardObject, Vector3 signs, Action callback)
    {
        const CurvePlacement Start = CurvePlacement.ObjectFlyOverScreenStart;
        const CurvePlacement Finish = CurvePlacement.ObjectFlyOverScreenFinish;
        var tweens = Match3LevelsManager.Host.FlyOverScreenTween;
        var flight = new Sequence()
            .Append(tweens?.GetFlyOverScreenPositionTween(boardObject.Transform, Start, Finish, signs))
            .Join(tweens?.GetFlyOverScreenScaleTween(boardObject.Transform, Start, Finish))
            .Call(callback);
        Match3TweenManager.AddTween(flight, boardObject.Owner.Scene);
    }

    /// <summary>False for a box that something else has killed in the meantime.</summary>
    bool IsBoxThere => box.IsAlive() && box.BigObjectComponent?.Departure == this;

    void LiftOff()
    {
        if (!IsBoxThere)
        {
            board.UnlockBoardDamaging(this);
            return;
        }

        var signs = box.Cell is { } cell ? TowardsMiddle(cell) : Vector3.One;
        box.BigObjectComponent!.ClearCells();
        box.FallModule.Enabled = false;
        box.DestroyingType = DestroyingType.StepDestroying;
        box.Owner.SetLayerWithChildren(DefaultTargetCollector.InterfaceLayer);
        box.ChangeSortingLayerToUpper();
        Match3LevelsManager.Host.PlayAudioClip(SfxType.BoxLeaves);
        PlayEffect(box, signs, Finish);
        board.ProcessTurn();
    }

    Vector3 TowardsMiddle(Cell anchor) => new(board.Width * 0.5f < anchor.X + 1 ? -1 : 1, board.Height * 0.5f < anchor.Y + 2 ? -1 : 1, 1);

    void Finish()
    {
        board.UnlockBoardDamaging(this);
        if (!IsBoxThere)
            return;

        box.Owner.SetLayerWithChildren(DefaultTargetCollector.BoardLayer);
        board.TakeObject(box);
        board.DamageManager.ForceBoardObjectKill(box);
    }
}
