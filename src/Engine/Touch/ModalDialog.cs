namespace Engine.Touch;

/// <summary>
/// Keeps the interface's input on while the game's <see cref="InterfaceSwitch"/> is off. For system dialogs, which cover the whole
/// screen and must always work.
/// </summary>
public sealed class ModalDialog : Component
{
    static readonly Static<int> openCount = new(() => 0);

    internal static bool IsAnyOpen => openCount.Value > 0;

    protected override void OnEnabled() => openCount.Value++;

    protected override void OnDisabled() => openCount.Value--;
}
