using Engine;

namespace Quenlith.Tutorial;

/// <summary>A lesson that has nothing to show. Whether it counts as passed is forgotten when the game ends.</summary>
public sealed class SilentTutorial : UITutorialBase
{
    public string tutorialKey = "";
    public bool isPassed = true;

    public override string TutorialKey => tutorialKey;

    public override bool CanRun => false;

    public override bool IsPassed { get => isPassed; set => isPassed = value; }

    public override void Initialize(SceneObject sender, ITutorialBlockable? blockable, Action onPassAction) { }

    public override void Run() { }

    public override void Stop() { }

    public override void Pass() => IsPassed = true;

    public override void ForcePass() => IsPassed = true;
}
