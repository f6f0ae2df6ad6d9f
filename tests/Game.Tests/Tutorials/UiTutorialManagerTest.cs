using Engine;
using Quenlith.Tutorial;

namespace Quenlith.Tests.Tutorials;

public class UiTutorialManagerTest : GameTest
{
    protected override void Prepare() =>
        new SceneObject("UiTutorialManager").Add<UiTutorialManager>(UiTutorialManagerTemplate.Fill);

    /// <summary>The back key, bars and buttons wait for lessons that can't be given yet.</summary>
    [Fact]
    public void ALessonThatCannotBeGivenCountsAsPassed()
    {
        var manager = UiTutorialManager.Instance;
        string[] passed =
        [
            "menu_tutorial", "start_story_popup_tutorial", "story_tutorial", "answer_choice_tutorial",
            "no_star_popup_tutorial", "initial_boosters_sequence_tutorial",
        ];

        Assert.All(passed, key => Assert.True(manager.IsTutorialComplete(key)));
        Assert.False(manager.IsTutorialComplete("initial_booster_Bomb"));
        Assert.True(manager.IsSequenceTutorialComplete("initial_boosters_sequence_tutorial", "initial_booster_Bomb"));
        Assert.False(manager.IsSequenceTutorialComplete("initial_boosters_sequence_tutorial", "menu_tutorial"));

        manager.tutorialsList.Find(lesson => lesson.TutorialKey == "no_star_popup_tutorial")!.IsPassed = false;
        Assert.False(manager.TryTutorialRequest("no_star_popup_tutorial", manager.Owner, null));
        Assert.False(manager.IsTutorialActive);
        manager.ForcePassManual("no_star_popup_tutorial");
        Assert.True(manager.IsTutorialComplete("no_star_popup_tutorial"));
    }
}
