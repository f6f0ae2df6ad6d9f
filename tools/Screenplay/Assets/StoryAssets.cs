using System.Numerics;
using Engine.Formats;
using Engine.Storage;
using Modules.Story;

namespace Screenplay;

/// <summary>Everything that a screenplay can name.</summary>
public sealed class StoryAssets
{
    const string MusicFolder = "Audio/StoryMusic";

    public List<Role> Roles { get; } = [];

    /// <summary>Places and props with their sizes.</summary>
    public Dictionary<string, Vector2> Pictures { get; } = [];

    /// <summary>Animated props with their animations.</summary>
    public Dictionary<string, IReadOnlyList<string>> Puppets { get; } = [];

    public List<string> Effects { get; } = [];

    public List<string> Music { get; } = [];

    /// <summary>The font of bubbles and answers.</summary>
    public FontRecord Font { get; set; } = new();

    /// <summary>What the content build has packed into a folder.</summary>
    public static StoryAssets Read(string folder) => Read(folder, ReadRecord<ContentIndex>(folder, ContentIndex.FileName));

    public static StoryAssets Read(string folder, ContentIndex index)
    {
        var assets = new StoryAssets();
        foreach (var sprite in index.atlases.SelectMany(file => ReadRecord<AtlasRecord>(folder, file).sprites))
            if (NameIn(StoryFolders.Pictures, sprite.path) is { } name)
                assets.Pictures[name] = new Vector2(sprite.fullWidth, sprite.fullHeight) / sprite.pixelsPerUnit;

        assets.AddSkeletons([.. index.skeletons.Select(file => ReadRecord<SkeletonRecord>(folder, file))]);
        assets.Effects.AddRange(index.data.Select(data => NameIn(StoryFolders.Effects, data.path)).OfType<string>());
        assets.Music.AddRange(index.sounds.Select(sound => NameIn(MusicFolder, sound.path)).OfType<string>());
        assets.Font = index.fonts.Select(file => ReadRecord<FontRecord>(folder, file)).First(font => font.path == StoryLayout.Font);
        return assets;
    }

    void AddSkeletons(List<SkeletonRecord> skeletons)
    {
        foreach (var skeleton in skeletons)
            if (NameIn(StoryFolders.Puppets, skeleton.path) is { } name)
                Puppets[name] = skeleton.animations.ConvertAll(animation => animation.name);

        foreach (var person in Cast.All)
        {
            var figure = skeletons.Find(skeleton => skeleton.path == CharacterFigure.SkeletonPath(person.Gender)) ?? new SkeletonRecord();
            Roles.Add(new Role(person.Name, person.Gender, HeightOf(person, figure),
                [.. person.Outfits.Keys.Select(occasion => $"{person.Name}/{occasion}")],
                figure.skins.ConvertAll(skin => skin.name), figure.animations.ConvertAll(animation => animation.name)));
        }
    }

    /// <summary>The pose of a body's build scales the skeleton's first bone.</summary>
    static float HeightOf(Person person, SkeletonRecord figure)
    {
        var poses = figure.skins.Where(skin => person.Body.SkinParts.Exists(part => part.characterSkinPart == skin.name))
            .SelectMany(skin => skin.attachments).Select(attachment => attachment.pose).ToHashSet();
        return figure.animations.Where(animation => poses.Contains(animation.name)).SelectMany(animation => animation.bones)
            .Where(timeline => timeline.bone == figure.bones[0].name).SelectMany(timeline => timeline.scale).FirstOrDefault()?.y ?? 1;
    }

    static string? NameIn(string folder, string path) =>
        path.StartsWith(folder + '/', StringComparison.Ordinal) ? path[(folder.Length + 1)..] : null;

    static T ReadRecord<T>(string folder, string file) => StoredText.Read<T>(File.ReadAllText(Path.Combine(folder, file)));
}
