/*
 * Instance looks the collection up in the resources by this type's full name at each access.
 */
namespace Modules.Story;

/// <summary>The templates of animated objects.</summary>
public class AnimatedObjectTemplateCollection : AssetLinkTemplateCollection<AnimatedObject>
{
    public static AnimatedObjectTemplateCollection Instance => GetInstance<AnimatedObjectTemplateCollection>()!;
}
