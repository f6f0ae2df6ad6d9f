using Engine;

namespace Quenlith;

/// <summary>A control that can keep the interface closed while it comes or goes.</summary>
public class UiActionControl : UiControl
{
    /// <summary>Shows it with the interface closed. Those who listen to the control hear of it only if they are to.</summary>
    public void Show(bool isImmediately, float delay, bool callInvokes) => Run(() => Show(isImmediately, delay), callInvokes);

    /// <summary>Hides it with the interface closed. Those who listen to the control hear of it only if they are to.</summary>
    public void Hide(bool isImmediately, float delay, bool callInvokes) => Run(() => Hide(isImmediately, delay), callInvokes);

    void Run(Action move, bool callInvokes)
    {
        var manager = UiManager.Instance;
        manager.SetInput(false, this, InputType.EngineInput);
        var callbacks = uiControlCallbacksInfo;
        uiControlCallbacksInfo = callInvokes ? callbacks : default;
        move();
        uiControlCallbacksInfo = callbacks;
        manager.StartRoutine(OpenInputAtRest(manager));
    }

    IEnumerator<Wait> OpenInputAtRest(UiManager manager)
    {
        yield return Wait.Until(() => !this.IsAlive() || !IsAnimating);
        manager.SetInput(true, this, InputType.EngineInput);
    }
}
