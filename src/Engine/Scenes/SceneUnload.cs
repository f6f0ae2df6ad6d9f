namespace Engine;

/// <summary>An asynchronous scene unload.</summary>
public sealed class SceneUnload(Scene scene) : Operation
{
    private protected override void Complete() => Scenes.Close(scene);

    public override string ToString() => $"Unloading {scene}";
}
