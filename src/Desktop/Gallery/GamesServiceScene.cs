/*
 * Shows a text with the star count and the last answer above a grid of buttons, one for each entry
 * in a table of actions. Signing in runs a chain of callbacks, each starting the next only on
 * success, and the last one initializes the saved games. Answers from the services end in a single
 * string, which the frame update copies to the screen, so a callback on another thread touches no
 * interface object.
 */
using Desktop.Services;
using Engine;
using Engine.Platform;
using Engine.Text;
using Quenlith.Kit;
using Quenlith.Services;

namespace Desktop.Gallery;

/// <summary>The games service with its local stand-in: sign in, post scores, unlock an achievement, and keep a number in the cloud.</summary>
sealed class GamesServiceScene : Component
{
    const string Leaderboard = "stars";
    const string Achievement = "firstStitch";
    const string StarsKey = "stars";
    const int StarsPerWin = 25;

    Label report = null!;

    /// <summary>Written on the platform's thread.</summary>
    volatile string lastAnswer = "";

    static QzSocialGPGS Service => QzSocialGPGS.Instance;

    static int Stars => QzSavedGamesGPGS.GetInt(StarsKey, 0);

    (string Text, Action Run)[] Actions =>
    [
        ("Sign in", SignIn),
        ("Sign out", Service.SignOut),
        ("Win stars", () => QzSavedGamesGPGS.SetInt(StarsKey, Stars + StarsPerWin, saveServerImmediately: false)),
        ("Save", QzSavedGamesGPGS.Save),
        ("Load", QzSavedGamesGPGS.LoadGameProgress),
        ("Delete the save", QzSavedGamesGPGS.DeleteGameProgress),
        ("Post the score", () => Service.ReportScore(Stars, Leaderboard, success => Report("Score posted", success))),
        ("Leaderboard", Service.ShowLeaderboardUI),
        ("Unlock", () => Service.ReportProgress(Achievement, 100, success => Report("Unlocked", success))),
        ("Achievements", Service.ShowAchievementsUI),
    ];

    [GallerySubject("Games service", "Interface/star")]
    internal static void Build()
    {
        // Comes before the component is added, because the component activates the service when it
        // is created.
        DesktopPlatform.RegisterGamesService();
        new SceneObject("Games service").Add<GamesServiceScene>();
    }

    protected override void OnCreated()
    {
        QzSocialGPGS.Activate();
        QzSavedGamesGPGS.OnProgressLoad += OnLoaded;
        QzSavedGamesGPGS.OnProgressSaved += OnSaved;

        var canvas = GalleryKit.AddCanvas(GalleryKit.AddCamera());
        report = GalleryKit.AddText(canvas.AddRaised("Interface/panel", 960, 340).At(0, 560), "", TextSize.Large).Sized(880, 280);
        // Two columns, filled row by row: index 3 lands at x = 1 * 500 - 250 = 250 and y = 230 - 1
        // * 170 = 60.
        foreach (var (index, (text, run)) in Actions.Index())
            GalleryKit.AddButton(canvas, ButtonColor.Cream, text, width: 460).At(index % 2 * 500 - 250, 230 - index / 2 * 170).Clicked += run;
    }

    protected override void OnFrame(float deltaTime) => report.Text = $"{Stars} stars\n{lastAnswer}";

    /// <summary>
    /// The events are static and outlive the scene, so handlers left on them would keep this
    /// component referenced and still called.
    /// </summary>
    protected override void OnDestroyed()
    {
        QzSavedGamesGPGS.OnProgressLoad -= OnLoaded;
        QzSavedGamesGPGS.OnProgressSaved -= OnSaved;
    }

    /// <summary>
    /// Each permission is requested only after the step before it succeeded. A refusal ends the
    /// chain, leaves its "no" on the screen, and the saved games stay uninitialized by it.
    /// </summary>
    void SignIn() => Service.localUser.Authenticate(Step("Signed in", () =>
        Service.RequestPermission(QzGooglePermission.GamesLite, Step("Games allowed", () =>
            Service.RequestPermission(QzGooglePermission.DriveAppFolder, Step("Saving allowed", QzSavedGamesGPGS.Initialize))))));

    /// <summary>A callback that reports its result and, on success, continues on the main thread.</summary>
    Action<bool> Step(string what, Action next) => success =>
    {
        Report(what, success);
        if (success)
            MainThread.Post(next);
    };

    void OnLoaded(bool success) => Report("Save found", success);

    void OnSaved(bool success) => Report("Saved", success);

    void Report(string what, bool success) => lastAnswer = $"{what}: {(success ? "yes" : "no")}";
}
