using Engine;

namespace Modules.Attributes;

/// <summary>The field holds the path of a resource, and an editing tool offers those of this type. Not used by the game.</summary>
public sealed class ResourceLinkAttribute(Type resourceType) : FieldDrawerAttribute
{
    public readonly Type resourceType = resourceType;

    public ResourceLinkAttribute() : this(typeof(EngineObject)) { }
}
