using System.Numerics;
using Engine.Drawing;
using Engine.Text;
using Engine.Touch;

namespace Engine.Interface;

/// <summary>A single-line text field. Editing starts with a click and ends with Enter or a touch elsewhere.</summary>
public sealed class InputField : Control, ITextReceiver
{
    /// <summary>Half the caret's blink period, in seconds.</summary>
    const double Blink = 0.5;

    const float CaretWidth = 4;

    /// <summary>Shows the text on one left-aligned line, which scrolls if it is too long.</summary>
    public Label? label;

    /// <summary>Shown while the text is empty.</summary>
    public Graphic? placeholder;

    /// <summary>The maximum number of characters; 0 for no limit.</summary>
    public int limit;

    readonly TextEditBuffer line = new();
    [Stored] string text = "";
    Image? caret;
    double lastEdit;
    bool isEditing;

    /// <summary>An input field doesn't shrink when pressed.</summary>
    public InputField() => Style!.pressedScale = 1;

    /// <summary>Raised with the new text, whether the player or code changed it.</summary>
    public event Action<string>? Changed;

    /// <summary>Raised with the text when editing ends.</summary>
    public event Action<string>? Ended;

    public string Text
    {
        get => text;
        set
        {
            line.Set(value);
            ApplyBuffer();
        }
    }

    /// <summary>Takes the keyboard focus and puts the caret at the index.</summary>
    public void Write(int caret = int.MaxValue)
    {
        Keys.Receiver = this;
        isEditing = true;
        line.MoveTo(caret);
        ApplyBuffer();
    }

    protected override void OnCreated()
    {
        line.Set(text);
        Show();
    }

    protected override void OnFrame(float deltaTime)
    {
        if (caret is not null)
            caret.Enabled = isEditing && (Time.RealNow - lastEdit) % (2 * Blink) < Blink;
    }

    protected override void OnDisabled()
    {
        if (isEditing)
            Keys.Receiver = null;
    }

    protected override void OnClicked(Contact contact)
    {
        var point = label is null ? 0 : contact.SeenFrom(label.Transform).X - label.RectTransform.Min.X;
        var index = 0;
        while (index < text.Length && label?.WidthBefore(index) + label?.WidthBefore(index + 1) < 2 * point)
            index++;
        Write(index);
    }

    void ITextReceiver.OnTyped(string typed)
    {
        line.Type(typed, limit);
        ApplyBuffer();
    }

    void ITextReceiver.OnKey(Key key)
    {
        if (key is Key.Enter or Key.Escape)
        {
            Keys.Receiver = null;
            return;
        }

        line.Press(key);
        ApplyBuffer();
    }

    void ITextReceiver.OnTypingEnded()
    {
        isEditing = false;
        Show();
        Listeners.Call(Ended, this, listener => listener(text));
    }

    void ApplyBuffer()
    {
        var isChanged = text != line.Text;
        text = line.Text;
        lastEdit = Time.RealNow;
        Show();
        if (isChanged)
            Listeners.Call(Changed, this, listener => listener(text));
    }

    void Show()
    {
        if (placeholder is not null)
            placeholder.Enabled = text.Length == 0;
        if (label is null)
            return;

        label.Wraps = false;
        label.HasTags = false;
        label.Text = text;
        var point = label.WidthBefore(isEditing ? line.Caret : 0);
        var available = label.RectTransform.Size.X - CaretWidth;
        var minScroll = MathF.Min(0, available - label.WidthBefore(text.Length));
        var scrolled = Math.Clamp(Math.Clamp(label.RectTransform.AnchoredPosition.X, -point, available - point), minScroll, 0);
        label.RectTransform.AnchoredPosition = label.RectTransform.AnchoredPosition with { X = scrolled };
        if (isEditing)
            ShowCaret(label, point);
    }

    void ShowCaret(Label label, float point)
    {
        if (!caret.IsAlive())
        {
            caret = label.Owner.AddChild("caret").Add<Image>();
            caret.catchesTouches = false;
            caret.RectTransform.AnchorMin = caret.RectTransform.AnchorMax = new Vector2(0, 0.5f);
        }

        caret.Color = label.Color;
        caret.RectTransform.Size = new Vector2(CaretWidth, label.FontSize * 1.2f);
        caret.RectTransform.AnchoredPosition = new Vector2(point + CaretWidth / 2, 0);
    }
}
