namespace Engine;

/// <summary>Shared data such as a sprite, a sound or settings. Copies of scene objects go on pointing to the same one.</summary>
public abstract class Asset : EngineObject
{
    public string Name { get; set; } = "";

    public override string ToString() => $"{GetType().Name} '{Name}'";
}
