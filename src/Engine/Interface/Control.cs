using Engine.Drawing;
using Engine.Touch;

namespace Engine.Interface;

/// <summary>Base of the interface's widgets that react to touches and show their state.</summary>
[Requires(typeof(RectTransform))]
public abstract class Control : Component, IPressReceiver, IHoverReceiver
{
    readonly ControlFace shownFace;

    [Stored] bool isInteractable = true;
    [Stored] Graphic? face;
    [Stored] ControlStyle? style = new();
    bool isPressed;
    bool isHovered;
    bool hasPointerLeft;

    /// <summary>Raised by a press while it isn't <see cref="IsInteractable"/>.</summary>
    public event Action? Refused;

    protected Control() => shownFace = new ControlFace(this);

    /// <summary>Whether it reacts to touches. It blocks them either way.</summary>
    public bool IsInteractable
    {
        get => isInteractable;
        set
        {
            isInteractable = value;
            ShowState();
        }
    }

    /// <summary>The graphic that shows the state. Defaults to the first on its object, or to its knob.</summary>
    public Graphic? Face
    {
        get => face ?? OwnFace;
        set => face = value;
    }

    private protected virtual Graphic? OwnFace => Find<Graphic>();

    /// <summary>How it shows its state; null for no visual change.</summary>
    public ControlStyle? Style
    {
        get => style;
        set
        {
            shownFace.Show(value ?? new ControlStyle(), ControlState.Normal, atOnce: true);
            style = value;
            ShowState(atOnce: true);
        }
    }

    public ControlState State =>
        !isInteractable ? ControlState.Disabled
        : isPressed && !hasPointerLeft ? ControlState.Pressed
        : isHovered ? ControlState.Highlighted
        : ControlState.Normal;

    /// <summary>Whether it is active and interactable, and all its canvas groups are interactable.</summary>
    public bool IsUsable
    {
        get
        {
            for (var node = Transform; node is not null; node = node.Parent)
                if (node.Owner.Find<CanvasGroup>() is { Enabled: true, IsInteractable: false })
                    return false;

            return IsActive && isInteractable;
        }
    }

    void IPressReceiver.OnPressed(Contact contact)
    {
        if (!isInteractable)
            Listeners.Call(Refused, this, static listener => listener());
        if (!IsUsable)
            return;

        isPressed = true;
        hasPointerLeft = false;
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

    void IHoverReceiver.OnHover(bool isHovered)
    {
        this.isHovered = isHovered;
        hasPointerLeft = !isHovered;
        ShowState();
    }

    /// <summary>Called when the pointer goes down on it.</summary>
    protected virtual void OnPressed(Contact contact) { }

    /// <summary>Called when the pointer is pressed and released on it.</summary>
    protected virtual void OnClicked(Contact contact) { }

    private protected override void OnSwitched()
    {
        if (!isOn)
            isPressed = isHovered = false;
        ShowState(atOnce: true);
    }

    /// <summary>The pressed look is applied at once, so that a short press is visible; the release is animated.</summary>
    void ShowState(bool atOnce = false)
    {
        if (style is not null && isOn)
            shownFace.Show(style, State, atOnce || State == ControlState.Pressed);
        else if (style is not null && Owner is not null)
            shownFace.Show(style, ControlState.Normal, atOnce: true);
    }
}
