namespace Engine.Formats;

/// <summary>The texts of one language by their terms.</summary>
public sealed class TextsRecord
{
    /// <summary>Two letters: "en".</summary>
    public string code = "en";

    /// <summary>The language's name, as the game asks for it: "English".</summary>
    public string language = "English";

    public Dictionary<string, string> terms = [];
}
