namespace Engine.Drawing;

/// <summary>
/// Textures on their way to the window, from the moment on when something is made of them: first they are decoded on other
/// threads, then the window takes them in, a few a frame. So the frame that first draws them isn't a slow one. Without a window
/// none are on their way.
/// </summary>
public static class TexturePreloads
{
    static readonly Static<List<(Texture Texture, Task Decoding)>> all = new(() => []);

    /// <summary>None is on its way.</summary>
    internal static bool AllDone => all.Value.Count == 0;

    /// <summary>The memory that those on their way take once they are decoded.</summary>
    public static long PendingBytes
    {
        get
        {
            var bytes = 0L;
            foreach (var (texture, _) in all.Value)
                bytes += PictureLevels.BytesFor(texture.Width, texture.Height);
            return bytes;
        }
    }

    public static bool IsPending(Texture texture) => all.Value.Exists(coming => coming.Texture == texture);

    internal static void Add(Texture texture)
    {
        if (!GameLoop.WaitsForLoads)
            all.Value.Add((texture, Task.Run(texture.Preload)));
    }

    /// <summary>Gives one that is decoded, if there is any, to whoever draws it.</summary>
    public static Texture? Take()
    {
        var index = all.Value.FindIndex(static coming => coming.Decoding.IsCompleted);
        if (index < 0)
            return null;

        var texture = all.Value[index].Texture;
        all.Value.RemoveAt(index);
        return texture;
    }
}
