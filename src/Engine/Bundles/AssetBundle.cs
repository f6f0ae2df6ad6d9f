using System.Text;
using Engine.Storage;

namespace Engine.Bundles;

/// <summary>Pictures, sounds, texts and templates that came from outside the packed resources, and can be unloaded again.</summary>
public sealed class AssetBundle
{
    /// <summary>The maximum size of a bundle's file, in bytes.</summary>
    public const int MaxLength = 16 << 20;

    static readonly Static<List<AssetBundle>> loaded = new(() => []);

    readonly BundleAssets assets;

    AssetBundle(BundleRecord record)
    {
        Name = record.name;
        assets = new BundleAssets(record);
    }

    /// <summary>In the order of their loading.</summary>
    public static IReadOnlyList<AssetBundle> Loaded => loaded.Value;

    public string Name { get; }

    /// <summary>Loads a bundle, or returns the loaded one of the same name. A CRC of 0 is not checked.</summary>
    /// <exception cref="InvalidDataException">The data is corrupt or has content that bundles may not contain.</exception>
    public static AssetBundle Load(byte[] file, uint crc)
    {
        if (crc != 0 && CrcOf(file) != crc)
            throw new InvalidDataException($"The bundle does not match its CRC {crc}.");

        var record = StoredNulls.Refuse(StoredText.Read<BundleRecord>(Encoding.UTF8.GetString(file)));
        if (loaded.Value.Find(bundle => bundle.Name == record.name) is { } known)
            return known;

        loaded.Value.Add(new AssetBundle(record));
        return loaded.Value[^1];
    }

    public static byte[] Pack(BundleRecord record) => Encoding.UTF8.GetBytes(StoredText.Write(record));

    /// <summary>The CRC-32C of a bundle's file.</summary>
    public static uint CrcOf(ReadOnlySpan<byte> file) => Crc32C.Of(file);

    /// <summary>The sprite, sound clip, text asset or template of that name; null if there is none or the bundle is unloaded.</summary>
    public T? LoadAsset<T>(string assetName) where T : EngineObject => loaded.Value.Contains(this) ? assets.Find<T>(assetName) : null;

    /// <summary>Unloads the bundle. Its sprites and sounds stay usable unless <paramref name="unloadAllLoadedObjects"/> is set.</summary>
    public void Unload(bool unloadAllLoadedObjects)
    {
        if (loaded.Value.Remove(this))
            assets.Release(unloadAllLoadedObjects);
    }
}
