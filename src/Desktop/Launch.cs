using Desktop.Gallery;
using Desktop.Services;
using Engine;
using Modules.Match3;
using Quenlith;
using Quenlith.Match3;
using Quenlith.Story;

namespace Desktop;

/// <summary>Starts the game, with or without a window.</summary>
public static class Launch
{
    /// <summary>Starts the game itself.</summary>
    public static void Game()
    {
        Register();
        GameLoop.Start(ScenesNames.MainScene);
    }

    /// <summary>Registers the platform's services and the game's scenes and resources. It may run on a background thread.</summary>
    internal static void Register()
    {
        DesktopPlatform.Register();
        Quenlith.Game.Register();
    }

    /// <summary>Starts the game in a level: "Main/12", or the path of a level file.</summary>
    /// <param name="level">The level to open.</param>
    /// <param name="seed">Null for a random seed.</param>
    /// <param name="trial">What happens as soon as it can be played: a tool's name, "boosters" or "finale".</param>
    public static void Level(string level, int? seed, string? trial = null)
    {
        Action? whenPlayable = trial switch
        {
            null => null,
            "trowel" => () => DirectLevel.ArmTool(InLevelBoosterType.Trowel),
            "hammer" => () => DirectLevel.ArmTool(InLevelBoosterType.Hammer),
            "rollers" => () => DirectLevel.ArmTool(InLevelBoosterType.Rollers),
            "boosters" => () => DirectLevel.PlaceStartBoosters(DirectLevel.StartBoosters),
            "finale" => DirectLevel.StartFinale,
            _ => throw new ArgumentException($"There is no '{trial}' to try. There are: trowel, hammer, rollers, boosters, finale."),
        };
        Game();
        DirectLevel.Open(level, seed ?? DirectLevel.RandomSeed, whenPlayable);
    }

    /// <summary>Starts with one story by itself, from its beginning or from a scene, label or state.</summary>
    public static void Story(string name, string? start) => StoryPreview.Start(name, start);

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
