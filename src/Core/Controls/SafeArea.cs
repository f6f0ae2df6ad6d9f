using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;

namespace Quenlith;

/// <summary>Fits its rectangle to the screen's safe area.</summary>
public class SafeArea : Component
{
    public RectTransform rectTransform = null!;

    /// <summary>The area that the rectangle was last fitted to, in units of the screen.</summary>
    public Rect LastSafeArea
    {
        get;
        set
        {
            if (field == value)
                return;

            field = value;
            Fit(value);
        }
    }

    public void RefreshSafeArea() => LastSafeArea = Screen.SafeArea;

    protected override void OnCreated() => RefreshSafeArea();

    protected virtual void Fit(Rect area)
    {
        var screen = new Vector2(Screen.Width, Screen.Height);
        rectTransform.AnchorMin = area.Min / screen;
        rectTransform.AnchorMax = area.Max / screen;
    }
}
