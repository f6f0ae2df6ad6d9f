namespace Engine;

/// <summary>Marks a private field that is stored and copied with its object, as public fields are.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class StoredAttribute : Attribute;
