using Engine.Animation;
using Engine.Drawing;
using Engine.Formats;
using Engine.Localization;
using Engine.Sound;
using Engine.Storage;
using Engine.Text;
using Newtonsoft.Json;

namespace Engine;

/// <summary>Makes the packed resources known by their paths. Files are read when something is first loaded from them.</summary>
public static class PackedContent
{
    /// <summary>Opens the folder that holds the table of contents.</summary>
    public static void Open(string folder)
    {
        var contents = Path.Combine(folder, ContentIndex.FileName);
        if (!File.Exists(contents))
            throw new ArgumentException($"Pictures, sounds and texts are missing: there is no '{contents}'.");

        var index = Read<ContentIndex>(contents);
        foreach (var atlas in index.atlases)
            RegisterAtlas(folder, Read<AtlasRecord>(Path.Combine(folder, atlas)));
        foreach (var texts in index.texts)
            Texts.Add(Read<TextsRecord>(Path.Combine(folder, texts)));
        foreach (var sound in index.sounds)
            RegisterSound(folder, sound);
        foreach (var file in index.skeletons)
            Register<SkeletonRecord>(Path.Combine(folder, file), record => new SkeletonData(record));
        foreach (var file in index.clips)
            Register<ClipRecord>(Path.Combine(folder, file), record => new AnimationClip(record));
        foreach (var file in index.fonts)
            Register<FontRecord>(Path.Combine(folder, file), record => MakeFont(folder, record));
        foreach (var data in index.data)
            Resources.Register(data.path, () => new TextAsset(File.ReadAllBytes(Path.Combine(folder, data.file))) { Name = data.path });
    }

    static void RegisterAtlas(string folder, AtlasRecord atlas)
    {
        var file = Path.Combine(folder, atlas.texture);
        var texture = new Texture(atlas.width, atlas.height, () => Picture.Read(file))
        {
            Name = atlas.texture,
            Density = atlas.density,
            Repeats = atlas.repeats,
        };
        foreach (var sprite in atlas.sprites)
            Resources.Register(sprite.path, () => new Sprite(texture, sprite), texture.PrepareAhead);
    }

    static Font MakeFont(string folder, FontRecord record)
    {
        var file = Path.Combine(folder, record.texture);
        var texture = new Texture(record.textureWidth, record.textureHeight, () => Picture.Read(file)) { Name = record.texture };
        return new Font(record, texture, () => File.ReadAllBytes(Path.Combine(folder, record.outlines)));
    }

    static void RegisterSound(string folder, SoundRecord sound)
    {
        var clip = new SoundClip(folder, sound);
        Resources.Register(sound.path, () => clip, clip.Prepare);
    }

    /// <summary>Makes an asset of a record known, which is read when it is first asked for.</summary>
    static void Register<T>(string file, Func<T, Asset> make)
    {
        var record = new Lazy<T>(() => Read<T>(file));
        Resources.Register(PathIn(file), () => make(record.Value), () => _ = record.Value);
    }

    /// <summary>The path that a record begins with.</summary>
    static string PathIn(string file)
    {
        using var reader = new JsonTextReader(File.OpenText(file));
        while (reader.Read())
            if (reader is { TokenType: JsonToken.PropertyName, Value: "path" })
                return reader.ReadAsString() ?? "";

        throw new InvalidDataException($"'{file}' has no path.");
    }

    static T Read<T>(string file) => StoredText.Read<T>(File.ReadAllText(file));
}
