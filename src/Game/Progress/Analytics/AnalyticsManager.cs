using System.Globalization;
using Modules.Logging;
using Modules.Singletons;
using Quenlith.Services;

namespace Quenlith;

/// <summary>Sends events to the platform's services that count them.</summary>
public class AnalyticsManager : SingletonComponent<AnalyticsManager>
{
    /// <summary>Writes every event to the debug log as well.</summary>
    public bool debugEvents;

    public void SendEvent(string eventName, Dictionary<string, object> eventData, bool firebase, bool appsflyer)
    {
        if (firebase)
            QzFirebaseManager.LogEvent(eventName, eventData);
        if (appsflyer)
            QzAppsflyerManager.LogRichEvent(eventName, eventData.ToDictionary(entry => entry.Key, entry => TextOf(entry.Value)));

        var payload = eventData.Select(entry => $"{entry.Key}: {TextOf(entry.Value)}");
        Note($"{eventName}\n==PAYLOAD==\n{string.Join("\n", payload)}\n");
    }

    public void SendEvent(string eventName, bool firebase, bool appsflyer)
    {
        if (firebase)
            QzFirebaseManager.LogEvent(eventName);
        if (appsflyer)
            QzAppsflyerManager.LogEvent(eventName);
        Note(eventName);
    }

    public void SendEvent(string eventName, int value, bool firebase, bool appsflyer)
    {
        if (firebase)
            QzFirebaseManager.LogEvent(eventName, value);
        if (appsflyer)
            QzAppsflyerManager.LogEvent(eventName, TextOf(value));
        Note($"{eventName}: {TextOf(value)}");
    }

    void Note(string text)
    {
        if (debugEvents)
            CustomDebug.Log($"Analytics event: {text}");
    }

    static string TextOf(object value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
}
