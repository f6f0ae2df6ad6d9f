using System.Reflection;

namespace Engine;

/// <summary>The method returns the template or settings asset that is loaded by that path.</summary>
public sealed class ResourceBuilderAttribute(string path) : BuilderAttribute
{
    public string Path => path;

    protected internal override void Register(MethodInfo method) => Resources.Register(path, method.CreateDelegate<Func<object>>());
}
