using System.Numerics;
using Modules.Match3;

namespace Quenlith.Tutorial;

/// <summary>Explains the zone of its highlighter, with an arrow, and asks for no move. A match, a press on the spotlight or a skip ends it.</summary>
public class WithoutActionTutorial : Tutorial
{
    /// <summary>The moves that must have been made in the level.</summary>
    public int neededMoves;

    public TutorialNotifier? tutorialArrowTemplate;

    /// <summary>Where the arrow points; with none it stands left of its aim.</summary>
    public Direction arrowDirection = Direction.Down;

    public override bool CanRun => IsOnItsLevel && canRunByOrder && base.CanRun && Match3Manager.Instance.MovesMake >= neededMoves;

    /// <summary>The highest spot of the zone, and among several the one nearest to the middle.</summary>
    protected virtual Vector3 ArrowAim => highlighter.Spots.MaxBy(spot => (MathF.Round(spot.Y), -MathF.Abs(spot.X)));

    protected override bool TryShow(Action onFinishCallback)
    {
        highlighter.Prepare();
        if (highlighter.IsEmpty && highlighter.highlighters.Count > 0)
            return false;

        if (!highlighter.IsEmpty)
            InitializeArrow();
        var zone = highlighter.GetHighlightBoundingRect();
        ShowTutorialHint(Pointer is TutorialArrow arrow ? zone.Join(arrow.Sweep) : zone);
        Board.HintManager.HideHint(isImmediately: true);
        FadeIn();
        BlockTouchForTime(onFinishCallback);
        return true;
    }

    void InitializeArrow()
    {
        CreatePointer(tutorialArrowTemplate);
        if (arrowDirection == Direction.None)
            Pointer?.ChangePosition(ArrowAim);
        else
            Pointer?.ChangePosition(ArrowAim, arrowDirection);
    }
}
