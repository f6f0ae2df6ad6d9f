using System.Numerics;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;

namespace Engine.Debugging;

/// <summary>One button or text of the debug panel, used again from frame to frame.</summary>
sealed class DebugControl
{
    static readonly Color back = new(0.25f, 0.1f, 0.25f, 0.85f);

    readonly SceneObject owner;
    readonly Label label;
    bool isClicked;

    internal DebugControl(Canvas canvas, bool isButton)
    {
        owner = canvas.Owner.AddChild(isButton ? "debug button" : "debug label");
        if (isButton)
        {
            owner.Add<Image>().Color = back;
            owner.Add<Button>().Clicked += () => isClicked = true;
            label = owner.AddChild("text").Add<Label>();
            label.RectTransform.Stretch();
        }
        else
        {
            label = owner.Add<Label>();
            label.Alignment = TextAlignment.Left | TextAlignment.Top;
        }

        label.catchesTouches = false;
        label.HasTags = false;
    }

    /// <summary>Puts it where it is wanted, and tells whether it was clicked since the last time.</summary>
    internal bool Show(Rect place, string text, float fontSize, Color color)
    {
        owner.SetActive(true);
        var rect = owner.Get<RectTransform>();
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = Vector2.UnitY;
        rect.AnchoredPosition = new Vector2(place.Min.X, -place.Min.Y);
        rect.Size = place.Size;
        label.Text = text;
        label.FontSize = fontSize;
        label.Color = color;

        var wasClicked = isClicked;
        isClicked = false;
        return wasClicked;
    }

    internal void Hide()
    {
        owner.SetActive(false);
        isClicked = false;
    }
}
