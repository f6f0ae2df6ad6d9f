using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;

namespace Quenlith;

/// <summary>Centres an icon and the text to its right as one group. Not used by the game.</summary>
public class IconAndTextShower : Component
{
    public Image icon = null!;
    public Label text = null!;

    /// <summary>Units between icon and text.</summary>
    public short offset = 8;

    string textValue = "";

    /// <summary>Set to redo the layout in the next frame.</summary>
    public bool ForceRefresh { get; set; }

    public Image Icon => icon;

    public RectTransform RectTransform => field ??= Get<RectTransform>();

    public string TextValue
    {
        get => textValue;
        set
        {
            textValue = value;
            RefreshIconAndText(value);
        }
    }

    public void RefreshIconAndText(string newValue)
    {
        text.Text = newValue;
        ConfigureRectTransform(icon.RectTransform);
        ConfigureRectTransform(text.RectTransform);
        text.Alignment = TextAlignment.Geometry | TextAlignment.Middle;

        var iconWidth = icon.RectTransform.Size.X * icon.Transform.LocalScale.X;
        var textWidth = text.PreferredWidth * text.Transform.LocalScale.X;
        var width = RectTransform.Size.X;
        icon.RectTransform.AnchoredPosition = new Vector2((width - textWidth - offset) / 2, 0);
        text.RectTransform.AnchoredPosition = new Vector2((iconWidth + width + offset) / 2, 0);
        ForceRefresh = false;
    }

    /// <summary>Anchors the rectangle's centre to the middle of its parent's left edge.</summary>
    public static void ConfigureRectTransform(RectTransform t)
    {
        t.AnchorMin = t.AnchorMax = new Vector2(0, 0.5f);
        t.Pivot = new Vector2(0.5f);
    }

    protected override void OnEnabled() => ForceRefresh = true;

    protected override void OnFrame(float deltaTime)
    {
        if (ForceRefresh)
            RefreshIconAndText(textValue);
    }
}
