namespace Engine.Formats;

/// <summary>
/// The table of contents of the packed resources: the file "content.json" at the top of their folder.
/// Every file name in it is relative to that folder, with forward slashes.
/// </summary>
public sealed class ContentIndex
{
    public const string FileName = "content.json";

    /// <summary>Files that hold an <see cref="AtlasRecord"/>.</summary>
    public List<string> atlases = [];

    /// <summary>Files that hold a <see cref="SkeletonRecord"/>.</summary>
    public List<string> skeletons = [];

    /// <summary>Files that hold a <see cref="ClipRecord"/>.</summary>
    public List<string> clips = [];

    /// <summary>Files that hold a <see cref="FontRecord"/>.</summary>
    public List<string> fonts = [];

    /// <summary>Files that hold a <see cref="TextsRecord"/>, one per language.</summary>
    public List<string> texts = [];

    public List<SoundRecord> sounds = [];

    /// <summary>Everything that the game reads as plain text or bytes: levels, stories, tables.</summary>
    public List<DataRecord> data = [];

    /// <summary>The folders of all these files.</summary>
    public IEnumerable<string> Folders()
    {
        string[] files = [.. atlases, .. skeletons, .. clips, .. fonts, .. texts, .. sounds.Select(sound => sound.file), .. data.Select(item => item.file)];
        return files.Select(file => Path.GetDirectoryName(file)!).Distinct();
    }
}
