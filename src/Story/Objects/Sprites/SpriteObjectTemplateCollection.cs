namespace Modules.Story;

/// <summary>The templates of backdrops and props.</summary>
public class SpriteObjectTemplateCollection : AssetLinkTemplateCollection<SpriteObject>
{
    public static SpriteObjectTemplateCollection Instance => GetInstance<SpriteObjectTemplateCollection>()!;
}
