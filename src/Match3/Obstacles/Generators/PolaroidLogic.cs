using Engine.Tweens;
using Modules.Logging;
using Modules.Match3.Data;
using static Modules.Match3.Sounds.SoundsLibrary;

namespace Modules.Match3;

/// <summary>A polaroid throws out a photo a moment after each hit. The photo takes no cell and finds its own way to the goal.</summary>
public sealed class PolaroidLogic : GeneratorLogic
{
    /// <summary>Seconds from a hit to its photo; twice as many while an earlier photo is still to come.</summary>
    public const float PolaroidObjectCreationDelay = 0.4f;

    public PolaroidLogic() : base(new PolaroidGeneratorDataCreator()) { }

    PolaroidLogic(PolaroidLogic that) : base(that) { }

    /// <summary>Always false: nothing would release the polaroid's cell again, and no turn could end.</summary>
    public override bool IsAddedAsCellContent => false;

    public override void Execute(Board board, int x, int y, DamageInfo? damageInfo, bool isCarpetNeeded)
    {
        var polaroid = ExtractDataAndCell(board, x, y);
        polaroid.VisualComponent.AddObjectAnimation(AnimationType.Idle, isLoop: true);
        if (!StartCell.HasAboveContentProtection())
            LaunchSequence(board, polaroid);
    }

    public override BoardObjectLogic Clone() => new PolaroidLogic(this);

    public override List<Cell> GetSuitableCells() => [StartCell];

    public override void GenerateItem(Cell cell, BoardObjectData boardObjectData) =>
        manager.Board.ObjectsPool.SpawnOn(cell, boardObjectData.Type, color: null, hp: 0, appearAnimation: true, applyAsCellContent: false);

    public override void Destroyed(BoardObject generator)
    {
        Host.PlayAudioClip(SfxType.AllPolaroidsDestroy);
        var position = generator.Transform.Position;
        generator.VisualComponent.TryAddEndAnimationAction(AnimationType.Hit, () => Visuals.Library.Play(FxType.BoxDestroy, null, position));
    }

    public override void RequestPartiallyRejected(LaunchRequest request) => CustomDebug.LogError("RequestPartiallyRejected in PolaroidLogic");

    public override bool IsTargetOf(TargetData target) => target is ObjectTargetData { ObjectType: ObjectType.PolaroidPhoto };

    /// <summary>The turn waits for the photo, or the last move could be lost with the winning photo still in the camera.</summary>
    void LaunchSequence(Board board, BoardObject polaroid)
    {
        if (manager.GetLaunchRequest(data) is not { } request)
            return;

        var delay = manager.TryMarkBusy(polaroid) ? PolaroidObjectCreationDelay : 2 * PolaroidObjectCreationDelay;
        board.LockBoardDamaging(request);
        var launchSequence = new Sequence()
            .Call(() => Host.PlayAudioClip(ObjectType.Polaroid, ActionType.Damage))
            .Wait(delay)
            .Call(() =>
            {
                manager.TryBeginLaunch(request, polaroid, this);
                manager.UnmarkBusy(polaroid);
                board.UnlockBoardDamaging(request);
            });
        Match3TweenManager.AddTween(launchSequence, board.Owner.Scene);
    }
}
