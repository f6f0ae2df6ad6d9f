using Engine;
using Engine.Drawing;
using Engine.Platform;
using Microsoft.Xna.Framework.Graphics;
using Modules.Story;
using Quenlith;

namespace Desktop.Starting;

/// <summary>
/// The first moments of the game. The window's first frame shows only the splash picture. The game starts behind it in the
/// second frame, and the splash fades into the loading screen as soon as that is there.
/// </summary>
sealed class Opening(string splashFile) : IDisposable
{
    const float FadeSeconds = 0.25f;

    Splash? splash;
    float opacity = 1;

    internal bool IsShown => splash is not null;

    /// <summary>The splash has faded away.</summary>
    internal bool IsOver => opacity <= 0;

    /// <summary>Null if the splash picture is missing or incomplete.</summary>
    internal static Opening? TryCreate()
    {
        var file = new FileInfo(Path.Combine(Application.ContentFolder, SplashFile.Name));
        return file is { Exists: true, Length: SplashFile.Length } ? new Opening(file.FullName) : null;
    }

    /// <summary>
    /// Registers the game on another thread while the window sets itself up, then opens the first scene. Begun any earlier, that
    /// thread would hold up the first picture: it competes for the locks of the compiler and of the library loader.
    /// </summary>
    internal static void StartGame(Action setUpWindow)
    {
        var registration = Task.Run(Launch.Register);
        setUpWindow();
        registration.GetAwaiter().GetResult();
        GameLoop.Start(ScenesNames.MainScene);
        CharacterFigure.PrepareSkeletons();
    }

    /// <summary>Follows each step of the game.</summary>
    internal void Step()
    {
        if (opacity < 1 || Scenes.IsLoaded(ScenesNames.LoaderScene))
            opacity -= GameLoop.StepSeconds / FadeSeconds;
    }

    internal void Draw(GraphicsDevice device)
    {
        splash ??= new Splash(device, File.ReadAllBytes(splashFile));
        splash.Draw(opacity);
    }

    public void Dispose() => splash?.Dispose();
}
