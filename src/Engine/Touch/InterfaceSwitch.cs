namespace Engine.Touch;

/// <summary>While this is disabled the interface ignores input, and a press in progress is cancelled.</summary>
[Single]
public sealed class InterfaceSwitch : Component
{
    static readonly Static<InterfaceSwitch?> last = new(() => null);

    /// <summary>Whether interface input is on; true if there is no switch, and while a <see cref="ModalDialog"/> is open.</summary>
    public static bool IsOn => ModalDialog.IsAnyOpen || last.Value is not { isDead: false, isOn: false };

    private protected override void OnSwitched()
    {
        last.Value = this;
        if (!isOn)
            Touches.CancelPress();
    }
}
