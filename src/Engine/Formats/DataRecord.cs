namespace Engine.Formats;

/// <summary>One packed file that the game reads itself, as text or as bytes.</summary>
public sealed class DataRecord
{
    /// <summary>The name to load it by, without extension: "Levels/Main/level-0001".</summary>
    public string path = "";

    public string file = "";
}
