/*
 * Describes a text object for one state: its localized words, colours, size, spacing, outline and
 * shadow, on top of the base pose. Two kinds of copy share CopyStyle: the copy constructor takes
 * the whole record, while CopyParameters passes on the pose and style and leaves the words and
 * text colours of the target alone.
 */
using System.Numerics;
using Engine;
using Engine.Tweens;

namespace Modules.Story;

/// <summary>A text that stands in the scene, in a state.</summary>
public class StateTextObjectData : StateObjectData
{
    public Scramble scrambleMode;
    public Color32 color = Color.White;

    /// <summary>Where a colour tween ends. A fade takes its alpha undivided: 0 is out, 1 is in.</summary>
    public Color32 targetColor = Color.White;

    public Vector2 rectSize = new(20, 20);
    public float size = 36;
    public float characterSpacing;
    public float lineSpacing;
    public bool outlineEnabled;
    public Color32 outlineColor = Color.White;
    public float outlineThickhess;
    public bool shadowEnabled;
    public Color32 shadowColor = Color.White;
    public float shadowOffsetX;
    public float shadowOffsetY;
    public float shadowDilate;
    public float shadowSoftness;

    /// <summary>The sum of a vertical and a horizontal alignment; any other number keeps the template's.</summary>
    public int textAlignment;

    /// <summary>
    /// A new record starts with the same placeholder in both languages; any other language reads as
    /// empty until it is set.
    /// </summary>
    [Stored] LocalizedStringSet texts = new("Hello, World!", [Language.Russian, Language.English]);

    public StateTextObjectData() { }

    public StateTextObjectData(StateTextObjectData other) : base(other)
    {
        scrambleMode = other.scrambleMode;
        color = other.color;
        targetColor = other.targetColor;
        // Set here because CopyStyle leaves it out; CopyParameters therefore keeps the target's
        // own value, as it does for scrambleMode.
        characterSpacing = other.characterSpacing;
        CopyStyle(other);
        texts = new LocalizedStringSet(other.texts);
    }

    public LocalizedStringSet Texts => texts;

    /// <summary>
    /// Size, spacing, outline, shadow and words do not count: a record with size 50 is still
    /// default if its pose, time, text colours and scramble mode are untouched.
    /// </summary>
    public override bool IsDefault =>
        base.IsDefault && scrambleMode == Scramble.None && color == (Color32)Color.White && targetColor == (Color32)Color.White;

    public override void CopyParameters(StateObjectData source)
    {
        base.CopyParameters(source);
        CopyStyle((StateTextObjectData)source);
    }

    void CopyStyle(StateTextObjectData other)
    {
        rectSize = other.rectSize;
        size = other.size;
        lineSpacing = other.lineSpacing;
        outlineEnabled = other.outlineEnabled;
        outlineColor = other.outlineColor;
        outlineThickhess = other.outlineThickhess;
        shadowEnabled = other.shadowEnabled;
        shadowColor = other.shadowColor;
        shadowOffsetX = other.shadowOffsetX;
        shadowOffsetY = other.shadowOffsetY;
        shadowDilate = other.shadowDilate;
        shadowSoftness = other.shadowSoftness;
        textAlignment = other.textAlignment;
    }
}
