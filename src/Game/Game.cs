using Engine;
using Engine.Platform;
using Modules.Assets;
using Modules.Match3;
using Modules.Textures;

namespace Quenlith;

/// <summary>The game's entry point, for the window as well as for tools and tests.</summary>
public static class Game
{
    /// <summary>Stored keys and the identifiers of store items begin with it, so it must never change.</summary>
    const string Identifier = "com.tarvo.quenlith";

    /// <summary>Registers everything that the game is built of, and opens the first scene.</summary>
    public static void Start()
    {
        Register();
        GameLoop.Start(ScenesNames.MainScene);
    }

    /// <summary>Registers the packed content, the scenes, the templates and the settings, without starting anything.</summary>
    public static void Register()
    {
        Application.Identifier = Identifier;
        PackedContent.Open(Application.ContentFolder);
        GUIDMapper.RuntimeInitialize();
        QzTextureManager.RuntimeInitialize();
        Match3Assets.Register();
        Builders.RegisterAll(typeof(Modules.Story.Cast).Assembly);
        Builders.RegisterAll(typeof(Game).Assembly);
        foreach (var manager in Managers.First.Concat(Managers.Second))
            Resources.Register(manager.Path, manager.Build);
    }
}
