using Engine;
using Engine.Storage;

namespace Modules.Story;

/// <summary>The packed form of one story.</summary>
public class StoryScript : Asset
{
    /// <summary>The folder of the resources that holds the packed stories.</summary>
    public const string Folder = "Stories";

    [Stored] ScriptData scriptData = new();

    public ScriptData Data { get => scriptData; set => scriptData = value; }

    public static string PathOf(string story) => $"{Folder}/{story}";

    /// <summary>
    /// Reads a story from the resources, without caching, since a recap rewrites its links. For a missing or damaged one it logs one
    /// error and returns null.
    /// </summary>
    public static StoryScript? Load(string path)
    {
        try
        {
            return Unpack(Resources.Find<TextAsset>(path)?.Bytes ?? throw new InvalidDataException("There is no such story."));
        }
        catch (InvalidDataException fault)
        {
            Log.Error($"Cannot load the story '{path}': {fault.Message}");
            return null;
        }
    }

    /// <exception cref="InvalidDataException">The bytes are damaged or hold no story.</exception>
    public static StoryScript Unpack(byte[] bytes) => StoredBinary.Read<StoryScript>(bytes);

    public byte[] Pack() => StoredBinary.Write(this);
}
