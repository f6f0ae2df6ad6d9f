using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;

namespace Quenlith;

/// <summary>Lowers its rectangle by as much as is covered at the edge of the screen.</summary>
public class SafeAreaTop : Component
{
    public RectTransform rectTransform = null!;

    /// <summary>The area that the rectangle was last lowered for, in units of the screen.</summary>
    public Rect LastSafeArea
    {
        get;
        set
        {
            if (field == value)
                return;

            field = value;
            rectTransform.AnchoredPosition -= Vector2.UnitY * value.Min.Y;
        }
    }

    public void RefreshSafeArea() => LastSafeArea = Screen.SafeArea;

    protected override void OnCreated() => RefreshSafeArea();
}
