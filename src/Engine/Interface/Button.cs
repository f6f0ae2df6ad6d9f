using Engine.Touch;

namespace Engine.Interface;

/// <summary>A button. It also works at time scale 0.</summary>
public sealed class Button : Control
{
    /// <summary>Raised at a click. Handlers added or removed during a click take effect at the next one.</summary>
    public event Action? Clicked;

    public void RemoveAllListeners() => Clicked = null;

    protected override void OnClicked(Contact contact) => Listeners.Call(Clicked, this, static listener => listener());
}
