using Quenlith.Match3;

namespace Quenlith.Tutorial;

/// <summary>After the trowel's first use, asks only for another press of its button and leaves the cell to the player.</summary>
public sealed class TrowelInLevelBooster : ToolButtonTutorial
{
    public const int ParentTutorialId = 27;

    public override bool CanRun => Match3TutorialManager.Instance.IsTutorialPassed(ParentTutorialId) && !IsPassed;

    /// <summary>The tool was armed while the tutorial had the spotlight, so its own darkening is still to come.</summary>
    protected override void OnToolArmed()
    {
        externalCompleteCallback?.Invoke();
        BoostersFadeManager.InstanceIfExist?.FadeIn(Match3Screen.GetBoosterButtonProcessor(type)?.Button);
    }
}
