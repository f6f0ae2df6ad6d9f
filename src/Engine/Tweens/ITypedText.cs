namespace Engine.Tweens;

/// <summary>A label whose text can be typed out.</summary>
public interface ITypedText
{
    /// <summary>The whole text, including tags.</summary>
    string Text { get; set; }

    /// <summary>How many characters are shown, tags not counted. The layout stays that of the whole text.</summary>
    int VisibleCharacters { get; set; }
}
