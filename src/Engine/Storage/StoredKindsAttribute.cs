namespace Engine.Storage;

/// <summary>
/// Names every record that a member declared as this base may hold. A file gives the kind as "Namespace.Type, module";
/// any other name makes the file unreadable.
/// </summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class StoredKindsAttribute(string module, params Type[] kinds) : Attribute
{
    public string Module { get; } = module;

    public IReadOnlyList<Type> Kinds { get; } = kinds;
}
