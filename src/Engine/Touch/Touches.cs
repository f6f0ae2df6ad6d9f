/*
 * Keeps the state of the one current touch and passes it on to gestures, interface receivers and
 * hover. Begin creates a Contact that a GestureTouch and an InterfaceTouch share; Move and End
 * then go to both, gestures first. Scroll needs no touch: it offers the wheel to what lies under
 * the point. Input runs Hover after the frame's queued events, so hover reflects the touch as they
 * left it.
 */
using System.Numerics;

namespace Engine.Touch;

/// <summary>Dispatches the finger to gestures and interface components.</summary>
static class Touches
{
    sealed class State
    {
        internal readonly RepeatedTap taps = new();
        internal Contact? contact;
        internal GestureTouch? gestures;
        internal InterfaceTouch? press;
        internal IHoverReceiver? hovered;
        internal bool hasMouse;
    }

    static readonly Static<State> state = new(() => new State());

    internal static void Begin(Vector2 point)
    {
        var current = state.Value;
        var contact = new Contact(point);
        // A refused tap stores no contact, so with no other touch under way, its moves and its end
        // reach nothing.
        if (current.taps.HasLostItsTarget(contact))
            return;

        current.contact = contact;
        current.gestures = new GestureTouch(current.contact);
        current.press = new InterfaceTouch(current.contact);
        // The fields are set before these calls, so a handler that cancels the press or the
        // gestures meanwhile reaches this touch.
        current.gestures.Begin();
        current.press.Begin();
    }

    internal static void Move(Vector2 point, bool isMouse)
    {
        var current = state.Value;
        current.hasMouse |= isMouse;
        if (current.contact is null)
            return;

        current.contact.Point = point;
        current.gestures?.Move();
        current.press?.Move();
    }

    internal static void End()
    {
        var current = state.Value;
        current.gestures?.End();
        current.press?.End();
        ForgetTouch();
        current.hasMouse = false;
    }

    internal static void Cancel()
    {
        CancelGestures();
        CancelPress();
        ForgetTouch();
    }

    internal static void CancelGestures() => state.Value.gestures?.Cancel();

    /// <summary>
    /// The touch stays current but has no pressed receiver any more, so nothing is hovered until it
    /// is over.
    /// </summary>
    internal static void CancelPress() => state.Value.press?.Cancel();

    /// <summary>If nothing scrolls vertically, the vertical wheel scrolls horizontally.</summary>
    internal static void Scroll(Vector2 point, Vector2 notches)
    {
        // Unhandled notches of (0, 1) are offered again as (-1, 0), so wheel up becomes left.
        if (InterfaceSwitch.IsOn && Picking.At(point) is { } hit && !Offer(hit, notches) && notches.X == 0)
            Offer(hit, new Vector2(-notches.Y, 0));
    }

    /// <summary>A finished touch would keep what it hit in memory, and with it an unloaded scene.</summary>
    static void ForgetTouch()
    {
        var current = state.Value;
        current.contact = null;
        current.gestures = null;
        current.press = null;
    }

    static bool Offer(SceneObject hit, Vector2 notches)
    {
        for (var node = hit.Transform; node is not null; node = node.Parent)
            if (Receivers.On<IWheelReceiver>(node.Owner)?.OnWheel(notches) == true)
                return true;

        return false;
    }

    /// <summary>Updates the hovered receiver every frame, since it can change without the pointer moving.</summary>
    internal static void Hover()
    {
        var current = state.Value;
        var next = FindHovered(current);
        if (next == current.hovered)
            return;

        var last = current.hovered;
        current.hovered = next;
        // A receiver that was only deactivated still hears that hovering ended; a dead one
        // doesn't.
        if (last is Component { isDead: false })
            last.OnHover(false);
        next?.OnHover(true);
    }

    static IHoverReceiver? FindHovered(State current)
    {
        if (!InterfaceSwitch.IsOn || current.contact is null && !current.hasMouse)
            return null;

        var found = Receivers.Nearest<IHoverReceiver>(Picking.At(Finger.Point));
        // During a touch, sliding off the pressed component ends its hover and sliding back
        // restores it.
        return current.contact is null || found == current.press?.Pressed ? found : null;
    }
}
