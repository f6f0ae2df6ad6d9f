namespace Engine;

/// <summary>The loading of a scene.</summary>
public sealed class SceneLoad(string name) : Operation
{
    /// <summary>The scene, once loaded; none if there is no scene of that name.</summary>
    public Scene? Scene { get; private set; }

    internal override bool OpensScene => true;

    private protected override void Carry() => Scene = Scenes.Open(name);

    public override string ToString() => $"Loading scene '{name}'";
}
