using Engine;

namespace Modules.Story;

/// <summary>The text style of one kind of bubble, as authoring tools keep it.</summary>
public class TextCustomizationPreset
{
    public ReplicaType replicaType;
    public Color32 textColor = Color.Black;
    public string textShow = "";
    public string textFont = "";
    public int fontSize = 42;

    public TextCustomizationPreset() { }

    public TextCustomizationPreset(TextCustomizationPreset other)
    {
        replicaType = other.replicaType;
        textColor = other.textColor;
        textShow = other.textShow;
        textFont = other.textFont;
        fontSize = other.fontSize;
    }
}
