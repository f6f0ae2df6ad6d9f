using System.Security.Cryptography;
using System.Text;
using Engine.Platform;

namespace Engine.Bundles;

/// <summary>The bundles on the disk, by their address and the hash of their version.</summary>
public static class BundleCache
{
    const long UsualCapacity = 256 << 20;

    static readonly Static<long> capacity = new(() => UsualCapacity);

    /// <summary>The bytes that all cached bundles together may take.</summary>
    public static long Capacity
    {
        get => capacity.Value;
        set => capacity.Value = value;
    }

    /// <summary>Whether it can be used. On a plain folder that is always so.</summary>
    public static bool IsReady => true;

    public static long SpaceFree =>
        Capacity - (Directory.Exists(Folder) ? new DirectoryInfo(Folder).EnumerateFiles("*", SearchOption.AllDirectories).Sum(file => file.Length) : 0);

    static string Folder => Path.Combine(Application.UserFolder, "BundleCache");

    /// <summary>Where that version lies, or would lie. No part of the address reaches the path as it is.</summary>
    public static string PathOf(string address, UInt128 hash) => Path.Combine(FolderOf(address), $"{hash:x32}.bundle");

    /// <summary>Deletes all that is cached of a bundle but that version.</summary>
    public static void ClearOtherVersions(string address, UInt128 hash)
    {
        foreach (var file in Directory.GetFiles(FolderOf(address)).Where(file => file != PathOf(address, hash)))
            File.Delete(file);
    }

    public static void Clear()
    {
        if (Directory.Exists(Folder))
            Directory.Delete(Folder, recursive: true);
    }

    static string FolderOf(string address) => Path.Combine(Folder, Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(address)), 0, 16));
}
