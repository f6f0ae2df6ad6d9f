namespace Engine.Bundles;

/// <summary>Plays one of the bundle's sounds when the object appears.</summary>
public sealed class SoundComponentRecord : ComponentRecord
{
    public string sound = "";
    public bool loop;
}
