using Engine;

namespace Quenlith;

/// <summary>A control that can lock the interface's input while it shows or hides. Not used by the game.</summary>
public class UiActionControl : UiControl
{
    /// <summary>Shows the control with input locked. Its callbacks run only when <paramref name="callInvokes"/> is true.</summary>
    public void Show(bool isImmediately, float delay, bool callInvokes) => Run(() => Show(isImmediately, delay), callInvokes);

    /// <summary>Hides the control with input locked. Its callbacks run only when <paramref name="callInvokes"/> is true.</summary>
    public void Hide(bool isImmediately, float delay, bool callInvokes) => Run(() => Hide(isImmediately, delay), callInvokes);

    void Run(Action move, bool callInvokes)
    {
        var manager = UiManager.Instance;
        manager.SetInput(false, this, InputType.EngineInput);
        var callbacks = uiControlCallbacksInfo;
        uiControlCallbacksInfo = callInvokes ? callbacks : default;
        move();
        uiControlCallbacksInfo = callbacks;
        manager.StartRoutine(UnlockAfterAnimation(manager));
    }

    IEnumerator<Wait> UnlockAfterAnimation(UiManager manager)
    {
        yield return Wait.Until(() => !this.IsAlive() || !IsAnimating);
        manager.SetInput(true, this, InputType.EngineInput);
    }
}
