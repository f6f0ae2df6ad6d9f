/*
 * Wraps a scene object that is built once per control and afterwards only repositioned, relabelled
 * and switched on or off. A click arrives through the button's event between calls, waits in a
 * flag, and is handed out by the next Show.
 */
using System.Numerics;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;

namespace Engine.Debugging;

/// <summary>One button or label of the debug panel, reused from frame to frame.</summary>
sealed class DebugControl
{
    static readonly Color background = new(0.25f, 0.1f, 0.25f, 0.85f);

    readonly SceneObject owner;
    readonly Label label;
    bool isClicked;

    internal DebugControl(Canvas canvas, bool isButton)
    {
        owner = canvas.Owner.AddChild(isButton ? "debug button" : "debug label");
        if (isButton)
        {
            owner.Add<Image>().Color = background;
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

    /// <summary>Shows it in an area. Returns whether it was clicked since the last call.</summary>
    internal bool Show(Rect area, string text, float fontSize, Color color)
    {
        owner.SetActive(true);
        var rect = owner.Get<RectTransform>();
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = Vector2.UnitY;
        // Anchors and pivot sit at the parent's upper left corner, where y points up, so y is
        // negated: an area that starts at y 100 is placed at -100.
        rect.AnchoredPosition = new Vector2(area.Min.X, -area.Min.Y);
        rect.Size = area.Size;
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
        // Drops a click that no Show has collected, so that it can't be reported when the control
        // is reused for another button.
        isClicked = false;
    }
}
