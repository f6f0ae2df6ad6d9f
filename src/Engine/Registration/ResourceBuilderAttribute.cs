using System.Reflection;

namespace Engine;

/// <summary>Marks a method that builds the template or settings asset of a resource path.</summary>
public sealed class ResourceBuilderAttribute(string path) : BuilderAttribute
{
    public string Path => path;

    protected internal override void Register(MethodInfo method) => Resources.Register(path, method.CreateDelegate<Func<object>>());
}
