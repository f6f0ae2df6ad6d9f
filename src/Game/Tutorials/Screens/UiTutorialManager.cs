using Engine;
using Modules.Singletons;

namespace Quenlith.Tutorial;

/// <summary>Runs the lessons on screens and popups, one at a time, and tracks which are passed.</summary>
public class UiTutorialManager : SingletonComponent<UiTutorialManager>
{
    public List<UITutorialBase> tutorialsList = [];

    UITutorialBase? currentTutorial;

    public bool IsTutorialActive => currentTutorial is not null;

    public bool IsTutorialCanRun => tutorialsList.Exists(tutorial => tutorial.CanRun);

    /// <summary>Starts the lesson with that key, unless it is passed or can't be shown now. It replaces a running one.</summary>
    public bool TryTutorialRequest(string key, SceneObject sender, ITutorialBlockable? blockable)
    {
        if (Find(key) is not { CanRun: true } tutorial)
            return false;

        currentTutorial?.Stop();
        currentTutorial = tutorial;
        tutorial.Initialize(sender, blockable, PassCurrentAction);
        tutorial.Run();
        return IsTutorialActive;
    }

    /// <summary>False also for a key that no lesson has.</summary>
    public bool IsTutorialComplete(string key) => Find(key) is { IsPassed: true };

    public bool IsSequenceTutorialComplete(string sequenceKey, string tutorialKey) =>
        Find(sequenceKey) is UiTutorialsSequence sequence && sequence.IsTutorialComplete(tutorialKey);

    /// <summary>Marks a lesson as passed without showing it.</summary>
    public void ForcePassManual(string key) => Find(key)?.ForcePass();

    public void ForcePassCurrent()
    {
        currentTutorial?.Pass();
        PassCurrentAction();
    }

    public void ForcePassTutorials() => tutorialsList.ForEach(tutorial => tutorial.ForcePass());

    void PassCurrentAction() => currentTutorial = null;

    UITutorialBase? Find(string key) => tutorialsList.Find(tutorial => tutorial.TutorialKey == key);
}
