using System.Collections.Concurrent;
using Engine;
using Engine.Drawing;

namespace Modules.Textures;

/// <summary>The images that texture loaders have decoded, by their handles. Any thread may use it.</summary>
public static class NativeImages
{
    static readonly Static<ConcurrentDictionary<nint, Picture>> images = new(() => []);
    static readonly Static<int> lastHandle = new(() => 0);

    /// <summary>A handle without an image, for a load that has only begun.</summary>
    public static nint NewHandle() => Interlocked.Increment(ref lastHandle.Value);

    public static nint Add(Picture image)
    {
        var handle = NewHandle();
        images.Value[handle] = image;
        return handle;
    }

    public static Picture? Find(nint handle) => images.Value.GetValueOrDefault(handle);

    public static void Release(nint handle) => images.Value.TryRemove(handle, out _);
}
