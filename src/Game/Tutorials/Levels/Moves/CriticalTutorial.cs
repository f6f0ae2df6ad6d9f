using System.Numerics;
using Engine;
using Engine.Tweens;
using Modules.Match3;
using Modules.Scheduling;
using Quenlith.Match3.Fading;
using MatchType = Modules.Match3.MatchType;

namespace Quenlith.Tutorial;

/// <summary>Shows the best possible move that fits its rule, with a swiping finger. The player's match passes it.</summary>
public class CriticalTutorial : Tutorial
{
    /// <summary>The fraction of the distance to its neighbour by which a piece is nudged.</summary>
    const float NudgeShare = 0.1f;

    /// <summary>Whether it may run on any level.</summary>
    public bool isForced;

    public List<MatchType> tutorialMatchTypes = [];

    /// <summary>Without one there is no nudge either.</summary>
    public TutorialNotifier? tutorialFingerTemplate;

    /// <summary>Whether the finger goes from the spot that the move fills to the piece that moves in.</summary>
    public bool isNeedSwapFingerMoveDirection;

    public TutorialHightlightSettings dynamicSettings = new();

    /// <summary>The ids of tutorials that must have been passed in the same play.</summary>
    public List<int> bindingTutorials = [];

    Sequence? shakeSequence;

    public override bool CanRun =>
        (isForced || IsOnItsLevel) && canRunByOrder && base.CanRun && bindingTutorials.TrueForAll(Match3TutorialManager.Instance.IsTutorialPassed);

    /// <summary>The positions of a move's boundary cells in the interface's world.</summary>
    public static List<Vector3> GetPatternPositions(MatchInfo info) => ComposeHighlighter.OutlineOf([.. info.GetCells()]);

    /// <summary>Makes a scheduled call now instead of later.</summary>
    public static void ForceCompleteSchedulerTask(SchedulerTask task)
    {
        Scheduler.Instance.UnscheduleTask(task);
        task.Method?.Invoke();
    }

    public override void ForcePass()
    {
        Board.HintManager.HintMatch = null;
        SetBoardHelpers(isEnabled: true);
        Board.MatchManager.ClearPossibleMatchInfos();
        shakeSequence?.Kill(complete: true);
        base.ForcePass();
    }

    /// <summary>The rule of the kind, beside the shape of the match.</summary>
    protected virtual bool Fits(MatchInfo move) => true;

    protected override bool TryShow(Action onFinishCallback)
    {
        Board.MatchManager.CheckPossiblePatterns();
        if (Board.MatchManager.PossibleMatchInfos.Find(move => tutorialMatchTypes.Contains(move.matchType) && Fits(move)) is not { } info)
            return false;

        highlighter.AddMatchInfo(info);
        highlighter.Prepare();
        ShowTutorialHint(highlighter.GetHighlightBoundingRect().Join(FingerRoom(info.matchPartObject!)).Join(FingerRoom(info.replacingObject!)));
        ShowFinger(info);
        SetUpInputHandlers(subscribe: true, onFinishCallback);
        Board.HintManager.HintMatch = info;
        SetBoardHelpers(isEnabled: false);
        FadeIn();
        BlockTouch(info.matchPartObject, info.replacingObject);
        return true;
    }

    protected override void Release()
    {
        base.Release();
        Match3Manager.InstanceIfExist?.Board?.PreMatched -= LetGoOfPiece;
        shakeSequence?.Kill();
        shakeSequence = null;
    }

    static Vector3 PlaceOf(BoardObject piece) => BoardSpace.ToInterface(piece.Cell!.Transform.Position);

    static Rect FingerRoom(BoardObject piece) => Pointers.FingerRoom(PlaceOf(piece));

    void ShowFinger(MatchInfo info)
    {
        CreatePointer(tutorialFingerTemplate);
        if (Pointer is null)
            return;

        var piece = info.matchPartObject!;
        var spot = info.replacingObject!;
        if (isNeedSwapFingerMoveDirection)
            Pointer.Initialize(PlaceOf(spot), PlaceOf(piece));
        else
            Pointer.Initialize(PlaceOf(piece), PlaceOf(spot));

        if (dynamicSettings.TargetType == TutorialHightlightSettings.TargetObjectType.ReplacedCell)
            Nudge(piece, spot);
        else
            Nudge(spot, piece);
    }

    void Nudge(BoardObject piece, BoardObject towards)
    {
        var shift = NudgeShare * (PlaceOf(towards) - PlaceOf(piece));
        var settings = dynamicSettings;
        shakeSequence = new Sequence()
            .Wait(settings.ActivityInterval)
            .Append(piece.Transform.LocalMoveTo(piece.Transform.LocalPosition + shift, settings.Time).Ease(settings.PositionCurve))
            .Join(piece.Transform.LocalRotateTo(settings.AngleShift, settings.Time).Ease(settings.AngleCurve))
            .Looped()
            .WithTarget(piece.Transform);
        Board.PreMatched += LetGoOfPiece;
    }

    /// <summary>The match that passes the tutorial comes only after the swap's motion, which the nudge must not fight.</summary>
    void LetGoOfPiece()
    {
        (shakeSequence?.Target as Transform)?.LocalAngle = 0;
        shakeSequence?.Kill();
        Pointer?.Owner.SetActive(false);
    }
}
