using System.Reflection;

namespace Engine;

/// <summary>The method builds the scene of that name.</summary>
public class SceneBuilderAttribute(string name) : BuilderAttribute
{
    public string Name => name;

    /// <summary>While the scene is loaded, objects made without a parent belong to it.</summary>
    public bool IsHome { get; init; }

    protected internal override void Register(MethodInfo method) => Scenes.Register(name, method.CreateDelegate<Action>(), IsHome);
}
