using Engine;

namespace Quenlith.Tutorial;

/// <summary>Lessons of one subject. Each request runs the first one that can run.</summary>
public class UiTutorialsSequence : UITutorialBase
{
    public string tutorialKey = "";
    public List<UITutorialBase> tutorialsList = [];

    /// <summary>The step that the last request chose.</summary>
    UITutorialBase? currentTutorial;

    public override string TutorialKey => tutorialKey;

    public override bool CanRun => tutorialsList.Exists(tutorial => tutorial.CanRun);

    /// <summary>True when all steps are passed. Setting it does nothing.</summary>
    public override bool IsPassed
    {
        get => tutorialsList.TrueForAll(tutorial => tutorial.IsPassed);
        set { }
    }

    public bool IsTutorialComplete(string key) =>
        tutorialsList.Find(tutorial => tutorial.TutorialKey == key) is { IsPassed: true };

    public override void Initialize(SceneObject sender, ITutorialBlockable? blockable, Action onPassAction)
    {
        currentTutorial = tutorialsList.Find(tutorial => tutorial.CanRun);
        currentTutorial?.Initialize(sender, blockable, onPassAction);
    }

    public override void Run() => currentTutorial?.Run();

    public override void Stop() => currentTutorial?.Stop();

    public override void Pass() => currentTutorial?.Pass();

    public override void ForcePass() => tutorialsList.ForEach(tutorial => tutorial.ForcePass());
}
