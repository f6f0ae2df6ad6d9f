namespace Engine;

/// <summary>The end of a scene.</summary>
public sealed class SceneUnload(Scene scene) : Operation
{
    private protected override void Carry() => Scenes.Close(scene);

    public override string ToString() => $"Unloading {scene}";
}
