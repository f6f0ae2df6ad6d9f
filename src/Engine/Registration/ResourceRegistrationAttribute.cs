using System.Reflection;

namespace Engine;

/// <summary>Marks a method that registers a family of resources itself. It is called at every start, in no particular order.</summary>
public sealed class ResourceRegistrationAttribute : BuilderAttribute
{
    protected internal override void Register(MethodInfo method) => method.CreateDelegate<Action>()();
}
