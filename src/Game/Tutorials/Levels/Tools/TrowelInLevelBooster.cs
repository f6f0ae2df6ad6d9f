namespace Quenlith.Tutorial;

/// <summary>After the trowel's first use, asks only for another press of its button and leaves the cell to the player.</summary>
public sealed class TrowelInLevelBooster : ToolButtonTutorial
{
    public const int ParentTutorialId = 27;

    public override bool CanRun => Match3TutorialManager.Instance.IsTutorialPassed(ParentTutorialId) && !IsPassed;

    protected override void OnToolArmed() => externalCompleteCallback?.Invoke();
}
