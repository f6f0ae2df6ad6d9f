using Engine;
using Engine.Interface;

namespace Modules.Story;

/// <summary>Lets the reader hurry through the motions of a state, in the way that the state prescribes.</summary>
public class ForceSkipButton : Component
{
    public Button button = null!;

    StateSkipSettings? stateSkipSettings;
    GameplayAreaController? gameplayAreaController;

    public event Action? OnStateSkipped;

    public void Show(StateSkipSettings stateSkipSettings, GameplayAreaController gameplayAreaController)
    {
        this.stateSkipSettings = stateSkipSettings;
        this.gameplayAreaController = gameplayAreaController;
        Owner.SetActive(true);
    }

    public void Hide() => Owner.SetActive(false);

    protected override void OnCreated()
    {
        button.Clicked += Skip;
        Hide();
    }

    void Skip()
    {
        if (stateSkipSettings is not { } settings || gameplayAreaController is not { } area || area.IsTransitionActive())
            return;

        if (settings.stateSkipType == StateSkipType.Jump)
            StorySpeed.Set(StorySpeed.Fastest);
        else if (settings.stateSkipType == StateSkipType.Speed)
            StorySpeed.Set(settings.stateSkipSpeed);
        else if (settings.stateSkipType == StateSkipType.Fade)
            area.ShowTransition(settings.transitionSettings.showTransitionSettings, () => JumpAndUncover(area, settings));
        OnStateSkipped?.Invoke();
    }

    static void JumpAndUncover(GameplayAreaController area, StateSkipSettings settings)
    {
        StorySpeed.Set(StorySpeed.Fastest);
        area.HideTransition(settings.transitionSettings.hideTransitionSettings, static () => StorySpeed.Set(StorySpeed.Normal));
    }
}
