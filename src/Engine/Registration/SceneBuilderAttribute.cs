using System.Reflection;

namespace Engine;

/// <summary>Marks a method that builds the scene of a name.</summary>
public class SceneBuilderAttribute(string name) : BuilderAttribute
{
    public string Name => name;

    /// <summary>Whether objects created without a parent belong to this scene while it is loaded.</summary>
    public bool IsHome { get; init; }

    protected internal override void Register(MethodInfo method) => Scenes.Register(name, method.CreateDelegate<Action>(), IsHome);
}
