using Engine.Drawing;
using Engine.Formats;
using Engine.Sound;
using Engine.Storage;

namespace Engine;

/// <summary>Makes the packed resources known by their paths. Files are read when something is first loaded from them.</summary>
public static class PackedContent
{
    /// <summary>Opens the folder that holds the table of contents.</summary>
    public static void Open(string folder)
    {
        var index = Read<ContentIndex>(Path.Combine(folder, ContentIndex.FileName));
        foreach (var atlas in index.atlases)
            RegisterAtlas(folder, Read<AtlasRecord>(Path.Combine(folder, atlas)));
        foreach (var sound in index.sounds)
            RegisterSound(folder, sound);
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
            Resources.Register(sprite.path, () => new Sprite(texture, sprite), texture.Prepare);
    }

    static void RegisterSound(string folder, SoundRecord sound)
    {
        var clip = new SoundClip(folder, sound);
        Resources.Register(sound.path, () => clip, clip.Prepare);
    }

    static T Read<T>(string file) => StoredText.Read<T>(File.ReadAllText(file));
}
