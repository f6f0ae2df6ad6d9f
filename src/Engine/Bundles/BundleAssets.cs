using System.Buffers.Binary;
using System.Numerics;
using System.Runtime.InteropServices;
using Engine.Drawing;
using Engine.Sound;

namespace Engine.Bundles;

/// <summary>The assets of one bundle. Its record is validated in full when it is loaded.</summary>
sealed class BundleAssets
{
    /// <summary>The pixel limit for all pictures of a bundle together, since a small PNG can claim any size.</summary>
    const long MaxPixels = 4096 * 4096;
    const int MaxSide = 4096;

    /// <summary>The byte offset of the width in a PNG file; the height follows.</summary>
    const int PngSizeOffset = 16;

    /// <summary>A picture, a sound and a text may have the same name.</summary>
    readonly Dictionary<string, List<Asset>> shared = [];
    readonly Dictionary<string, TemplateRecord> templateRecords;
    readonly Dictionary<string, SceneObject> templates = [];
    long pixels;

    internal BundleAssets(BundleRecord record)
    {
        foreach (var (name, png) in record.pictures)
            Add(new Sprite(new Texture(Decode(name, png)) { Name = name }) { Name = name });
        foreach (var (name, samples) in record.sounds)
            Add(new SoundClip(MemoryMarshal.Cast<byte, short>(samples).ToArray()) { Name = name });
        foreach (var (name, text) in record.texts)
            Add(new TextAsset(System.Text.Encoding.UTF8.GetBytes(text)) { Name = name });

        templateRecords = record.templates;
        foreach (var template in templateRecords.Values)
            Check(template);
    }

    internal T? Find<T>(string name) where T : EngineObject => typeof(T) == typeof(SceneObject)
        ? FindTemplate(name) as T
        : shared.GetValueOrDefault(name)?.Find(asset => asset is T) as T;

    internal void Release(bool destroysShared)
    {
        foreach (var template in templates.Values)
            template.Destroy();
        if (!destroysShared)
            return;

        foreach (var asset in shared.Values.SelectMany(assets => assets))
        {
            (asset as Sprite)?.Texture.Destroy();
            asset.Destroy();
        }
    }

    void Add(Asset asset)
    {
        shared.TryAdd(asset.Name, []);
        shared[asset.Name].Add(asset);
    }

    SceneObject? FindTemplate(string name)
    {
        if (!templates.ContainsKey(name) && templateRecords.TryGetValue(name, out var record))
            templates[name] = (SceneObject)Scenes.BuildTemplate(() => Build(record, null));
        return templates.GetValueOrDefault(name);
    }

    SceneObject Build(TemplateRecord record, Transform? parent)
    {
        var sceneObject = new SceneObject(record.name, parent);
        sceneObject.Transform.LocalPosition = new Vector3(record.x, record.y, 0);
        sceneObject.Transform.LocalAngle = record.angle;
        sceneObject.Transform.LocalScale = new Vector3(record.scale, record.scale, 1);
        foreach (var component in record.components)
            AddComponent(sceneObject, component);
        foreach (var child in record.children)
            Build(child, sceneObject.Transform);
        return sceneObject;
    }

    void AddComponent(SceneObject sceneObject, ComponentRecord record)
    {
        if (record is SpriteComponentRecord picture)
        {
            var renderer = sceneObject.Add<SpriteRenderer>();
            renderer.Sprite = Find<Sprite>(picture.picture);
            renderer.SortingLayerName = picture.sortingLayer;
            renderer.SortingOrder = picture.order;
        }
        else if (record is SoundComponentRecord sound)
        {
            var source = sceneObject.Add<SoundSource>();
            source.clip = Find<SoundClip>(sound.sound);
            source.loop = sound.loop;
            source.autoPlay = true;
        }
    }

    void Check(TemplateRecord template)
    {
        var isComplete = template.components.TrueForAll(component => component switch
        {
            SpriteComponentRecord picture => Find<Sprite>(picture.picture) is not null,
            SoundComponentRecord sound => Find<SoundClip>(sound.sound) is not null,
            _ => false,
        });
        if (!isComplete)
            throw new InvalidDataException($"The template '{template.name}' names an asset that its bundle lacks.");

        template.children.ForEach(Check);
    }

    Picture Decode(string name, byte[] png)
    {
        if (png is not [0x89, (byte)'P', (byte)'N', (byte)'G', ..] || png.Length < PngSizeOffset + 2 * sizeof(uint))
            throw new InvalidDataException($"The picture '{name}' is not a PNG file.");

        long width = BinaryPrimitives.ReadUInt32BigEndian(png.AsSpan(PngSizeOffset));
        long height = BinaryPrimitives.ReadUInt32BigEndian(png.AsSpan(PngSizeOffset + sizeof(uint)));
        if (width is 0 or > MaxSide || height is 0 or > MaxSide || (pixels += width * height) > MaxPixels)
            throw new InvalidDataException($"The picture '{name}' of {width} x {height} pixels is too large for a bundle.");

        try
        {
            return Picture.Decode(png);
        }
        catch (Exception fault) when (fault is not InvalidDataException)
        {
            throw new InvalidDataException($"The picture '{name}' cannot be decoded: {fault.Message}", fault);
        }
    }
}
