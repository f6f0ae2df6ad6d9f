/*
 * Draws rows of buttons and labels that call QzFacebookManager directly and show what it holds.
 * Results of a login are not handled here: they land in the manager's state, and the labels show
 * them when the panel is next drawn.
 */
using Engine;

namespace Quenlith.Services;

/// <summary>A debug panel for trying the social service by hand. Not used by the game.</summary>
public sealed class TestFacebook : Component
{
    /// <summary>
    /// Called for its side effect: the manager stores the answer and asks for a token only while
    /// that stored flag is true.
    /// </summary>
    protected override void OnStarted() => QzFacebookManager.IsLogin();

    protected override void OnDebugPanel()
    {
        // The result is ignored, so this row only displays the app id.
        DebugRows.Button(0.05f, "KEY = " + QzFacebookSettings.AppID());
        if (DebugRows.Button(0.21f, "Initialize "))
            QzFacebookManager.Initialize();
        if (DebugRows.Button(0.37f, "Send Event = TEST"))
            QzFacebookManager.LogEvent("TEST", 0, new Dictionary<string, string> { ["Value"] = "545" });
        if (DebugRows.Button(0.45f, "Send Purchase = 0.66$"))
            QzFacebookManager.LogPurchase(0.66f, "USD", new Dictionary<string, string> { ["ID"] = "com.some.id" });

        // Asks the platform again on each draw, which also refreshes the manager's stored login
        // flag.
        DebugRows.Label(0.53f, QzFacebookManager.IsLogin() ? "Facebook Login !!!" : "Facebook Logout!!!");
        if (DebugRows.Button(0.61f, "Facebook Login"))
            QzFacebookManager.LoginWithGetData(null);
        if (DebugRows.Button(0.69f, "Facebook Logout"))
            QzFacebookManager.Logout(null);

        // The profile is null until one is delivered, so the label has to accept null.
        DebugRows.Label(0.77f, QzFacebookManager.Profile?.name);
        DebugRows.Label(0.85f, QzFacebookManager.Email);
        DebugRows.Label(0.93f, QzFacebookManager.Profile?.id);
    }
}
