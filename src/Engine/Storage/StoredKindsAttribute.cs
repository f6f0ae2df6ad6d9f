namespace Engine.Storage;

/// <summary>
/// Lists the derived record types that may be stored in a member of this base type. A file names one as "Namespace.Type, module"; any
/// other name makes the file unreadable.
/// </summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class StoredKindsAttribute(string module, params Type[] kinds) : Attribute
{
    public string Module { get; } = module;

    public IReadOnlyList<Type> Kinds { get; } = kinds;
}
