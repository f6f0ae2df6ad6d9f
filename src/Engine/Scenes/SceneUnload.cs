namespace Engine;

/// <summary>The unloading of a scene.</summary>
public sealed class SceneUnload(Scene scene) : Operation
{
    private protected override void Complete() => Scenes.Close(scene);

    public override string ToString() => $"Unloading {scene}";
}
