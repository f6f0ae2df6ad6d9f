using System.Numerics;

namespace Engine.Touch;

/// <summary>Dispatches the finger to gestures and interface components.</summary>
static class Touches
{
    sealed class State
    {
        internal Contact? contact;
        internal GestureTouch? gestures;
        internal InterfaceTouch? press;
        internal IHoverReceiver? hovered;
        internal bool hasMouse;
    }

    static readonly Static<State> state = new(() => new State());

    internal static void Begin(Vector2 point)
    {
        var now = state.Value;
        now.contact = new Contact(point);
        now.gestures = new GestureTouch(now.contact);
        now.press = new InterfaceTouch(now.contact);
        now.gestures.Begin();
        now.press.Begin();
    }

    internal static void Move(Vector2 point, bool isMouse)
    {
        var now = state.Value;
        now.hasMouse |= isMouse;
        if (now.contact is null)
            return;

        now.contact.Point = point;
        now.gestures?.Move();
        now.press?.Move();
    }

    internal static void End()
    {
        var now = state.Value;
        now.gestures?.End();
        now.press?.End();
        ForgetTouch();
        now.hasMouse = false;
    }

    internal static void Cancel()
    {
        CancelGestures();
        CancelPress();
        ForgetTouch();
    }

    internal static void CancelGestures() => state.Value.gestures?.Cancel();

    internal static void CancelPress() => state.Value.press?.Cancel();

    /// <summary>If nothing scrolls vertically, the vertical wheel scrolls horizontally.</summary>
    internal static void Scroll(Vector2 point, Vector2 notches)
    {
        if (InterfaceSwitch.IsOn && Picking.At(point) is { } hit && !Offer(hit, notches) && notches.X == 0)
            Offer(hit, new Vector2(-notches.Y, 0));
    }

    /// <summary>A finished touch would keep what it hit in memory, and with it an unloaded scene.</summary>
    static void ForgetTouch()
    {
        var now = state.Value;
        now.contact = null;
        now.gestures = null;
        now.press = null;
    }

    static bool Offer(SceneObject hit, Vector2 notches)
    {
        for (var place = hit.Transform; place is not null; place = place.Parent)
            if (Receivers.On<IWheelReceiver>(place.Owner)?.OnWheel(notches) == true)
                return true;

        return false;
    }

    /// <summary>Updates the hovered receiver every frame, since it can change without the pointer moving.</summary>
    internal static void Hover()
    {
        var now = state.Value;
        var next = FindHovered(now);
        if (next == now.hovered)
            return;

        var last = now.hovered;
        now.hovered = next;
        if (last is Component { isDead: false })
            last.OnHover(false);
        next?.OnHover(true);
    }

    static IHoverReceiver? FindHovered(State now)
    {
        if (!InterfaceSwitch.IsOn || now.contact is null && !now.hasMouse)
            return null;

        var found = Receivers.Nearest<IHoverReceiver>(Picking.At(Finger.Point));
        return now.contact is null || found == now.press?.Pressed ? found : null;
    }
}
