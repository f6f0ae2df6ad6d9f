using Engine;
using Engine.Interface;
using Modules.Story;

namespace Quenlith.Story;

/// <summary>A debug panel that tries the three ways of skipping a state's motions. Not used by the game.</summary>
public class StateSkipPanel : Component
{
    const float RewindSpeed = 10;

    public Button switchSkipButton = null!;
    public Button rewindSkipButton = null!;
    public Button fadeSkipButton = null!;
    public TransitionSettings transitionSettings = new();

    protected override void OnCreated()
    {
        switchSkipButton.Clicked += () => StorySpeed.Set(StorySpeed.Fastest);
        rewindSkipButton.Clicked += () => StorySpeed.Set(RewindSpeed);
        fadeSkipButton.Clicked += () => UiManager.Instance.ShowTransition(UiTransitionType.FadeBlack, transitionSettings, JumpAndUncover);
    }

    void JumpAndUncover()
    {
        StorySpeed.Set(StorySpeed.Fastest);
        UiManager.Instance.HideTransition(UiTransitionType.FadeBlack, transitionSettings, static () => StorySpeed.Set(StorySpeed.Normal));
    }
}
