using Engine.Drawing;
using Engine.Touch;

namespace Engine.Interface;

/// <summary>Something in the interface that answers to a finger, and shows that it does.</summary>
[Requires(typeof(RectTransform))]
public abstract class Control : Component, IPressReceiver, IHoverReceiver
{
    readonly ControlFace shownFace;

    [Stored] bool isInteractable = true;
    [Stored] Graphic? face;
    [Stored] ControlStyle? look = new();
    bool isPressed;
    bool isOver;
    bool isLeft;

    protected Control() => shownFace = new ControlFace(this);

    /// <summary>Whether it answers. It catches touches in any case.</summary>
    public bool IsInteractable
    {
        get => isInteractable;
        set
        {
            isInteractable = value;
            ShowState();
        }
    }

    /// <summary>The graphic that shows the state, unless another is given: the first on its object, or its knob.</summary>
    public Graphic? Face
    {
        get => face ?? OwnFace;
        set => face = value;
    }

    private protected virtual Graphic? OwnFace => Find<Graphic>();

    /// <summary>How it shows its state; none for not at all.</summary>
    public ControlStyle? Style
    {
        get => look;
        set
        {
            shownFace.Show(value ?? new ControlStyle(), ControlState.Normal, atOnce: true);
            look = value;
            ShowState(atOnce: true);
        }
    }

    public ControlState State =>
        !isInteractable ? ControlState.Disabled
        : isPressed && !isLeft ? ControlState.Pressed
        : isOver ? ControlState.Highlighted
        : ControlState.Normal;

    /// <summary>It answers now: it is active and interactable, and so are all groups around it.</summary>
    public bool IsUsable
    {
        get
        {
            for (var place = Transform; place is not null; place = place.Parent)
                if (place.Owner.Find<CanvasGroup>() is { Enabled: true, IsInteractable: false })
                    return false;

            return IsActive && isInteractable;
        }
    }

    void IPressReceiver.OnPressed(Contact contact)
    {
        if (!IsUsable)
            return;

        isPressed = true;
        isLeft = false;
        ShowState();
        OnPressed(contact);
    }

    void IPressReceiver.OnReleased(Contact contact)
    {
        if (!isPressed)
            return;

        isPressed = false;
        ShowState();
        if (IsUsable && Receivers.Nearest<IPressReceiver>(contact.Below) == this)
            OnClicked(contact);
    }

    void IHoverReceiver.OnHover(bool isOver)
    {
        this.isOver = isOver;
        isLeft = !isOver;
        ShowState();
    }

    /// <summary>A finger went down on it.</summary>
    protected virtual void OnPressed(Contact contact) { }

    /// <summary>A finger went down and up on it.</summary>
    protected virtual void OnClicked(Contact contact) { }

    private protected override void OnSwitched()
    {
        if (!isOn)
            isPressed = isOver = false;
        ShowState(atOnce: true);
    }

    /// <summary>A press is seen at once, however short it is; the way back takes its time.</summary>
    void ShowState(bool atOnce = false)
    {
        if (look is not null && isOn)
            shownFace.Show(look, State, atOnce || State == ControlState.Pressed);
        else if (look is not null && Owner is not null)
            shownFace.Show(look, ControlState.Normal, atOnce: true);
    }
}
