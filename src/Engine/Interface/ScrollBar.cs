using System.Numerics;
using Engine.Drawing;
using Engine.Touch;

namespace Engine.Interface;

/// <summary>A scroll bar whose knob shows the view's position and can be dragged.</summary>
public sealed class ScrollBar : Control, IDragReceiver
{
    public ScrollView? view;

    /// <summary>A direct child of this object.</summary>
    public RectTransform? knob;

    public bool isHorizontal;

    float start;

    /// <summary>A scroll bar doesn't shrink when pressed.</summary>
    public ScrollBar() => Style!.pressedScale = 1;

    private protected override Graphic? OwnFace => knob?.Find<Graphic>();

    int Axis => isHorizontal ? 0 : 1;

    protected override void OnAfterFrame(float deltaTime)
    {
        if (view is null || knob is null)
            return;

        var fraction = view.VisibleFraction[Axis];
        var low = Math.Clamp(view.NormalizedPosition[Axis], 0, 1) * (1 - fraction);
        var min = Vector2.Zero;
        var max = Vector2.One;
        min[Axis] = low;
        max[Axis] = low + fraction;
        knob.AnchorMin = min;
        knob.AnchorMax = max;
        knob.Owner.SetActive(fraction < 1);
    }

    void IDragReceiver.OnTouched(Contact contact) { }

    bool IDragReceiver.OnDragStarted(Contact contact)
    {
        if (view is null || !IsUsable || view.VisibleFraction[Axis] == 1)
            return false;

        start = view.NormalizedPosition[Axis];
        return true;
    }

    void IDragReceiver.OnDragged(Contact contact)
    {
        var available = Get<RectTransform>().Size[Axis] * (1 - view!.VisibleFraction[Axis]);
        if (available <= 0) // the content has shrunk during the drag and now fits
            return;

        var position = view.NormalizedPosition;
        position[Axis] = Math.Clamp(start + contact.DragSeenFrom(Transform)[Axis] / available, 0, 1);
        view.NormalizedPosition = position;
    }

    void IDragReceiver.OnDragEnded(Contact contact) { }
}
