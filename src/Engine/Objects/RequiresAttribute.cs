namespace Engine;

/// <summary>Names components that adding the marked one brings along where they are missing.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class RequiresAttribute(params Type[] components) : Attribute
{
    public Type[] Components { get; } = components;
}
