using Desktop.Gallery;
using Engine;
using Engine.Platform;

namespace Desktop;

/// <summary>Brings the game to life, with or without a window.</summary>
public static class Launch
{
    /// <summary>Starts with one scene of the gallery.</summary>
    public static void Scene(string name)
    {
        PackedContent.Open(Application.ContentFolder);
        GalleryScenes.Register();
        if (!Scenes.IsRegistered(name))
            throw new ArgumentException($"There is no scene '{name}'. There are: {string.Join(", ", GalleryScenes.Names)}.");

        GameLoop.Start(name);
    }
}
