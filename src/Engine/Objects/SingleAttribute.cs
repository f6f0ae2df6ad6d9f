namespace Engine;

/// <summary>Allows only one component of the marked class, or of one derived from it, on an object.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class SingleAttribute : Attribute;
