using Desktop.Gallery;
using Desktop.Services;
using Engine;
using Engine.Platform;
using Quenlith.Match3;
using Quenlith.Services;

namespace Desktop;

/// <summary>Brings the game to life, with or without a window.</summary>
public static class Launch
{
    /// <summary>Starts the game itself.</summary>
    public static void Game()
    {
        Platform.Register(Platform.NameOf(nameof(QzActivity)), new Activity());
        var events = new EventLog(Path.Combine(Application.UserFolder, "events.log"));
        Platform.Register(Platform.NameOf(nameof(QzFirebaseManager)), events);
        Platform.Register(Platform.NameOf(nameof(QzAppsflyerManager)), events);
        Platform.Register(SystemVersion.Name, new SystemVersion());
        Quenlith.Game.Start();
    }

    /// <summary>Starts the game in a level: "Main/12", or the path of a level file.</summary>
    public static void Level(string level, int? seed)
    {
        Game();
        DirectLevel.Open(level, seed ?? DirectLevel.RandomSeed);
    }

    /// <summary>Starts with one scene of the gallery.</summary>
    public static void Scene(string name)
    {
        Quenlith.Game.Register();
        GalleryScenes.Register();
        if (!Scenes.IsRegistered(name))
            throw new ArgumentException($"There is no scene '{name}'. There are: {string.Join(", ", GalleryScenes.Names)}.");

        GameLoop.Start(name);
    }
}
