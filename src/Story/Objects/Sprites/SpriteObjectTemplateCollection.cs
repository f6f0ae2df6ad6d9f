namespace Modules.Story;

/// <summary>The templates of places and props.</summary>
public class SpriteObjectTemplateCollection : AssetLinkTemplateCollection<SpriteObject>
{
    public static SpriteObjectTemplateCollection Instance => GetInstance<SpriteObjectTemplateCollection>()!;
}
