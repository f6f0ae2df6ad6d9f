/*
 * Draws a column of debug buttons that show the service's settings and call QzAppsflyerManager
 * directly when pressed. Initialize still depends on the consent flag, which nothing in this panel
 * sets.
 */
using Engine;

namespace Quenlith.Services;

/// <summary>A debug panel for trying the attribution service by hand. Not used by the game.</summary>
public sealed class TestAppsflyer : Component
{
    const int ShownKeyCharacters = 4;

    protected override void OnDebugPanel()
    {
        // The result of this button and the next is ignored, so they only display text.
        DebugRows.Button(0.21f, "APP ID = " + QzAppsflyerSettings.AppID());
        DebugRows.Button(0.29f, "DEV KEY = " + Masked(QzAppsflyerSettings.DevKey()));
        if (DebugRows.Button(0.45f, "Initialize "))
            QzAppsflyerManager.Initialize();
        if (DebugRows.Button(0.61f, "Send Event = TEST"))
            QzAppsflyerManager.LogEvent("TEST", "080");
        if (DebugRows.Button(0.69f, "Send Purchase = 0.66$"))
            SendPurchase();
    }

    /// <summary>
    /// Keeps the last four characters and pads with asterisks to the old length: "abcdef" is cut
    /// from index 2 and becomes "**cdef". Math.Max prevents a negative index for shorter keys.
    /// </summary>
    static string Masked(string key) => key[Math.Max(0, key.Length - ShownKeyCharacters)..].PadLeft(key.Length, '*');

    static void SendPurchase() => QzAppsflyerManager.LogRichEvent("af_purchase", new Dictionary<string, string>
    {
        ["af_content_id"] = "com.some.id",
        ["af_currency"] = "USD",
        ["af_revenue"] = "0.99",
        ["af_quantity"] = "1",
    });
}
