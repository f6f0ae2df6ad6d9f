using Engine.Drawing;
using Engine.Touch;

namespace Engine.Interface;

/// <summary>A horizontal slider.</summary>
public sealed class Slider : Control, IDragReceiver
{
    /// <summary>The handle, which moves along its parent rectangle.</summary>
    public RectTransform? knob;

    /// <summary>The bar from the left of its parent rectangle to the knob.</summary>
    public RectTransform? fill;

    [Stored] float minimum;
    [Stored] float maximum = 1;
    [Stored] float value;
    [Stored] bool isWhole;

    /// <summary>A slider doesn't shrink when pressed.</summary>
    public Slider() => Style!.pressedScale = 1;

    /// <summary>Raised with the new value, whether the player or code changed it.</summary>
    public event Action<float>? Changed;

    public float Value
    {
        get => value;
        set
        {
            var next = Math.Clamp(isWhole ? MathF.Round(value) : value, minimum, MathF.Max(minimum, maximum));
            if (next == this.value)
                return;

            this.value = next;
            Show();
            Listeners.Call(Changed, this, listener => listener(next));
        }
    }

    /// <summary>Whether the value is rounded to integers.</summary>
    public bool IsWhole
    {
        get => isWhole;
        set
        {
            isWhole = value;
            Value = this.value;
        }
    }

    public float Minimum => minimum;

    public float Maximum => maximum;

    /// <summary>Sets the minimum and maximum, and clamps the value to them.</summary>
    public void SetRange(float minimum, float maximum)
    {
        this.minimum = minimum;
        this.maximum = maximum;
        Value = value;
        Show();
    }

    private protected override Graphic? OwnFace => knob?.Find<Graphic>();

    protected override void OnCreated() => Show();

    protected override void OnPressed(Contact contact) => Follow(contact);

    void IDragReceiver.OnTouched(Contact contact) { }

    bool IDragReceiver.OnDragStarted(Contact contact) => IsUsable;

    void IDragReceiver.OnDragged(Contact contact) => Follow(contact);

    void IDragReceiver.OnDragEnded(Contact contact) { }

    void Follow(Contact contact)
    {
        var track = knob?.Transform.Parent?.Owner.Find<RectTransform>() ?? Get<RectTransform>();
        var fraction = (contact.SeenFrom(track.Transform).X - track.Min.X) / track.Size.X;
        Value = minimum + (maximum - minimum) * Math.Clamp(fraction, 0, 1);
    }

    void Show()
    {
        var fraction = maximum > minimum ? (value - minimum) / (maximum - minimum) : 0;
        if (fill is not null)
            fill.AnchorMax = fill.AnchorMax with { X = fraction };
        if (knob is not null)
        {
            knob.AnchorMin = knob.AnchorMin with { X = fraction };
            knob.AnchorMax = knob.AnchorMax with { X = fraction };
        }
    }
}
