using Engine;
using Engine.Text;

namespace Quenlith.Kit;

/// <summary>
/// Builds labels in the game's two text styles: plum on cream, and white with a plum outline on colours. They take a localization term,
/// which is empty if code sets the text.
/// </summary>
public static class Labels
{
    static readonly Color plum = new(0.353f, 0.137f, 0.267f);

    static readonly Static<TextStyle> outlined = new(() => new TextStyle
    {
        Outline = 0.09f,
        OutlineColor = new Color(0.54f, 0.165f, 0.36f),
        ShadowColor = new Color(0.35f, 0.08f, 0.22f, 0.45f),
        ShadowOffset = new(0, -0.05f),
        ShadowSoftness = 0.06f,
    });

    /// <summary>The outline and shadow of white text.</summary>
    public static TextStyle Outlined => outlined.Value;

    /// <summary>A plum label, for cream backgrounds.</summary>
    public static Label AddText(this Component parent, string term, float fontSize)
    {
        var label = parent.AddLabel(term, fontSize, "Fonts/Quenlith-SemiBold");
        label.Color = plum;
        return label;
    }

    /// <summary>A white outlined label, for coloured backgrounds and pictures.</summary>
    public static Label AddWhiteText(this Component parent, string term, float fontSize)
    {
        var label = parent.AddLabel(term, fontSize, "Fonts/Quenlith-Bold");
        label.Style = Outlined;
        label.CharacterSpacing = 0.02f;
        return label;
    }

    /// <summary>Lets the font shrink, down to a minimum size, when the text doesn't fit.</summary>
    public static Label ShrinkToFit(this Label label, float smallestSize)
    {
        label.SmallestSize = smallestSize;
        return label;
    }

    /// <summary>Replaces the "%" placeholder in the label's text with a value.</summary>
    public static void FillIn(this Label label, object value) => label.Text = label.Text.Replace("%", value.ToString());

    public static Label Aligned(this Label label, TextAlignment alignment)
    {
        label.Alignment = alignment;
        return label;
    }

    static Label AddLabel(this Component parent, string term, float fontSize, string font)
    {
        var label = parent.Owner.AddChild("label").Add<Label>().At(0, 0);
        label.Font = Font.Named(font);
        label.FontSize = fontSize;
        if (term.Length > 0)
            label.Add<LocalizedLabel>().Term = term;
        label.catchesTouches = false;
        return label;
    }
}
