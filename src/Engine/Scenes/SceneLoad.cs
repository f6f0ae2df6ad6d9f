using Engine.Drawing;

namespace Engine;

/// <summary>An asynchronous scene load.</summary>
public sealed class SceneLoad(string name) : Operation
{
    /// <summary>Built when the operation reaches the head of the queue. With a window, activation then waits for its textures.</summary>
    readonly Lazy<Scene?> built = new(() => Scenes.Build(name));

    /// <summary>The scene, once loaded; null if there is no scene of that name.</summary>
    public Scene? Scene { get; private set; }

    internal override bool OpensScene => true;

    internal override bool IsReady => built.Value is null || TexturePreloads.AllDone;

    private protected override void Complete()
    {
        Scene = built.Value;
        if (Scene is not null)
            Scenes.Open(Scene);
    }

    public override string ToString() => $"Loading scene '{name}'";
}
