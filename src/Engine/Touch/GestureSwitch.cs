namespace Engine.Touch;

/// <summary>
/// While this is disabled no gesture fires, and the next frame cancels those in progress; switching it off and on within one frame
/// interrupts none. Objects still block touches.
/// </summary>
[Single]
public sealed class GestureSwitch : Component
{
    static readonly Static<GestureSwitch?> last = new(() => null);

    /// <summary>Whether gestures are on; true if there is no switch.</summary>
    public static bool IsOn => last.Value is not { isDead: false, isOn: false };

    private protected override void OnSwitched() => last.Value = this;
}
