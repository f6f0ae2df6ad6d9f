using System.Numerics;
using Engine.Drawing;
using Engine.Touch;

namespace Engine.Interface;

/// <summary>
/// A viewport onto larger content, scrolled by dragging or the mouse wheel, with inertia and elastic ends. It also works at time
/// scale 0.
/// </summary>
[Single]
[Requires(typeof(RectTransform), typeof(ClipRectangle), typeof(TouchArea))]
public sealed class ScrollView : Component, IDragReceiver, IWheelReceiver
{
    /// <summary>Units that a notch of the mouse wheel moves.</summary>
    const float Notch = 160;

    /// <summary>What is moved: a rectangle right below this object.</summary>
    public RectTransform? content;

    public bool isHorizontal;
    public bool isVertical = true;

    /// <summary>Snaps to multiples of this distance; 0 for no snapping.</summary>
    public float step;

    readonly ScrollInertia inertiaX = new();
    readonly ScrollInertia inertiaY = new();
    Vector2 range = new(-1);
    Vector2 dragStart;
    bool isHeld;
    bool isDragged;

    /// <summary>
    /// How far it is scrolled, in fractions: x from 0 at the left end to 1 at the right, y from 1 at the upper end to 0 at the
    /// lower. Writing it ends all motion.
    /// </summary>
    public Vector2 NormalizedPosition
    {
        get
        {
            var offset = Offset;
            var reach = Range;
            return new Vector2(reach.X > 0 ? offset.X / reach.X : 0, reach.Y > 0 ? 1 - offset.Y / reach.Y : 1);
        }
        set
        {
            Stop();
            Offset = Range * new Vector2(value.X, 1 - value.Y);
        }
    }

    /// <summary>The fraction of the content that is seen at a time.</summary>
    public Vector2 VisibleFraction => Size / (Size + Range);

    Vector2 Size => Get<RectTransform>().Size;

    Vector2 ContentScale => content is null ? Vector2.One : new Vector2(content.Transform.LocalScale.X, content.Transform.LocalScale.Y);

    /// <summary>How far it can be scrolled.</summary>
    Vector2 Range => content is null ? Vector2.Zero : Vector2.Max(Vector2.Zero, content.Size * ContentScale - Size);

    /// <summary>From the content's upper left corner to the window's: to the right, and downwards.</summary>
    Vector2 Offset
    {
        get
        {
            if (content is null)
                return Vector2.Zero;

            var view = Get<RectTransform>();
            var place = content.Transform.LocalPosition;
            var min = content.Min * ContentScale;
            var max = content.Max * ContentScale;
            return new Vector2(view.Min.X - place.X - min.X, place.Y + max.Y - view.Max.Y);
        }
        set
        {
            var move = value - Offset;
            if (content is not null)
                content.AnchoredPosition += new Vector2(isHorizontal ? -move.X : 0, isVertical ? move.Y : 0);
        }
    }

    /// <summary>Goes on by so many steps, to the right and downwards.</summary>
    public void Skip(int right, int down = 0)
    {
        var reach = Range;
        var offset = Offset;
        inertiaX.Skip(offset.X, reach.X, step, right);
        inertiaY.Skip(offset.Y, reach.Y, step, down);
    }

    /// <summary>Scrolls to the snap position that best centres a part of the content.</summary>
    public void SkipTo(RectTransform part)
    {
        Stop();
        var way = CenterOf(part) - CenterOf(Get<RectTransform>());
        Skip((int)MathF.Round(way.X / step), (int)MathF.Round(-way.Y / step));
    }

    public void Stop()
    {
        inertiaX.Stop();
        inertiaY.Stop();
    }

    protected override void OnAfterFrame(float deltaTime)
    {
        KeepInside();
        var offset = Offset;
        var seconds = Time.RealDelta;
        if (isHeld && !Finger.IsDown)
            LetGo(offset);
        if (isDragged)
        {
            inertiaX.Follow(offset.X, seconds);
            inertiaY.Follow(offset.Y, seconds);
        }
        else if (!isHeld)
        {
            Offset = new Vector2(inertiaX.Move(offset.X, range.X, seconds), inertiaY.Move(offset.Y, range.Y, seconds));
        }
    }

    void IDragReceiver.OnTouched(Contact contact)
    {
        if (inertiaX.IsFast || inertiaY.IsFast)
            contact.Cancel();
        Stop();
        isHeld = true;
    }

    bool IDragReceiver.OnDragStarted(Contact contact)
    {
        var way = Vector2.Abs(contact.Point - contact.Start);
        var reach = Range;
        if (way.X > way.Y ? !isHorizontal || reach.X == 0 : !isVertical || reach.Y == 0)
            return false;

        dragStart = Offset;
        inertiaX.Take(dragStart.X);
        inertiaY.Take(dragStart.Y);
        return isDragged = true;
    }

    void IDragReceiver.OnDragged(Contact contact)
    {
        var way = contact.DragSeenFrom(Transform);
        var reach = Range;
        var size = Size;
        Offset = new Vector2(ScrollInertia.Resist(dragStart.X - way.X, reach.X, size.X), ScrollInertia.Resist(dragStart.Y + way.Y, reach.Y, size.Y));
    }

    void IDragReceiver.OnDragEnded(Contact contact) => isDragged = false;

    bool IWheelReceiver.OnWheel(Vector2 notches)
    {
        var reach = Range;
        var isMine = isVertical && reach.Y > 0 && notches.Y != 0 || isHorizontal && reach.X > 0 && notches.X != 0;
        if (isMine && step > 0)
        {
            Skip((int)notches.X, -(int)notches.Y);
        }
        else if (isMine)
        {
            inertiaX.Push(notches.X * Notch);
            inertiaY.Push(-notches.Y * Notch);
        }

        return isMine;
    }

    protected override void OnDisabled()
    {
        Stop();
        isDragged = isHeld = false;
    }

    Vector3 CenterOf(RectTransform rectangle) =>
        Transform.InverseTransformPoint(rectangle.Transform.TransformPoint(new Vector3((rectangle.Min + rectangle.Max) / 2, 0)));

    void LetGo(Vector2 offset)
    {
        isHeld = false;
        if (step <= 0)
            return;

        inertiaX.Settle(offset.X, step);
        inertiaY.Settle(offset.Y, step);
    }

    /// <summary>Clamps the content at once after its size has changed, unless it is moving.</summary>
    void KeepInside()
    {
        var reach = Range;
        if (range == reach)
            return;

        range = reach;
        if (!isDragged && !inertiaX.IsMoving && !inertiaY.IsMoving)
            Offset = Vector2.Clamp(Offset, Vector2.Zero, reach);
    }
}
