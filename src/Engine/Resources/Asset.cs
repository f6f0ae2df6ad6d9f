namespace Engine;

/// <summary>Shared data such as a sprite, a sound or settings. Instantiating an object shares its assets instead of copying them.</summary>
public abstract class Asset : EngineObject
{
    public string Name { get; set; } = "";

    public override string ToString() => $"{GetType().Name} '{Name}'";
}
