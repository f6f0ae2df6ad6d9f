using System.Reflection;

namespace Engine;

/// <summary>Marks a static method that <see cref="Builders.RegisterAll"/> registers.</summary>
[AttributeUsage(AttributeTargets.Method)]
public abstract class BuilderAttribute : Attribute
{
    protected internal abstract void Register(MethodInfo method);
}
