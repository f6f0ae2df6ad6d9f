/*
 * Instance asks the resources for the collection by this type's full name at each access.
 */
namespace Modules.Story;

/// <summary>The templates of particle effects.</summary>
public class ParticleSystemObjectTemplateCollection : AssetLinkTemplateCollection<ParticleSystemObject>
{
    public static ParticleSystemObjectTemplateCollection Instance => GetInstance<ParticleSystemObjectTemplateCollection>()!;
}
