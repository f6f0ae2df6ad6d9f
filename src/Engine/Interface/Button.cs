using Engine.Touch;

namespace Engine.Interface;

/// <summary>Does something when it is clicked, also while the game's time stands still.</summary>
public sealed class Button : Control
{
    /// <summary>
    /// Called in the order of adding. Who is added or removed during a click takes part in the next one.
    /// </summary>
    public event Action? Clicked;

    public void RemoveAllListeners() => Clicked = null;

    protected override void OnClicked(Contact contact) => Listeners.Call(Clicked, this, static listener => listener());
}
