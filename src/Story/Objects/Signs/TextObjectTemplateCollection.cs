namespace Modules.Story;

/// <summary>The templates of the texts in a scene.</summary>
public class TextObjectTemplateCollection : AssetLinkTemplateCollection<TextObject>
{
    public static TextObjectTemplateCollection Instance => GetInstance<TextObjectTemplateCollection>()!;
}
