using Engine;
using Engine.Touch;

namespace Quenlith.Match3;

/// <summary>Reports clicks on the label on the same object.</summary>
public sealed class ClickableText : Component, IPressReceiver
{
    public event Action? OnClick;

    void IPressReceiver.OnPressed(Contact contact) { }

    void IPressReceiver.OnReleased(Contact contact)
    {
        if (contact.Hit == contact.Below)
            OnClick?.Invoke();
    }
}
