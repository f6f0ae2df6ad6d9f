namespace Quenlith.Services;

/// <summary>Tells the platform what players do who came by an advertisement.</summary>
public abstract class QzAppsflyerManager : QzAndroidJavaSingletone<QzAppsflyerManager>
{
    const string METHOD_LOG_RICH_EVENT = "QzAppsflyerLogRichEvent";
    const string OnlyParameter = "af_param_1";

    public static void LogEvent(string eventName, string? value = null) =>
        LogRichEvent(eventName, new Dictionary<string, string> { [OnlyParameter] = value ?? "" });

    public static void LogRichEvent(string eventName, Dictionary<string, string>? parameters) => CallStatic(
        METHOD_LOG_RICH_EVENT, eventName, parameters?.Count ?? 0, parameters?.Keys.ToArray(), parameters?.Values.ToArray());
}
