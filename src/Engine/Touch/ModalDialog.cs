namespace Engine.Touch;

/// <summary>
/// Keeps the interface answering while the game's <see cref="InterfaceSwitch"/> is off. It is for dialogs of the platform, which
/// cover the whole screen and must work whatever the game is waiting for.
/// </summary>
public sealed class ModalDialog : Component
{
    static readonly Static<int> openCount = new(() => 0);

    internal static bool IsAnyOpen => openCount.Value > 0;

    protected override void OnEnabled() => openCount.Value++;

    protected override void OnDisabled() => openCount.Value--;
}
