using Modules.Json;

namespace Quenlith.Services;

/// <summary>The platform's log of what players do.</summary>
public abstract class QzFirebaseManager : QzAndroidJavaSingletone<QzFirebaseManager>
{
    const string METHOD_LOG_EVENT = "QzFirebaseLogEvent";
    const string METHOD_LOG_EVENT_INT = "QzFirebaseLogEventInt";
    const string METHOD_LOG_EVENT_PARAMS = "QzFirebaseLogEventParams";

    public static void LogEvent(string name) => CallStatic(METHOD_LOG_EVENT, name);

    public static void LogEvent(string name, int value) => CallStatic(METHOD_LOG_EVENT_INT, name, value);

    public static void LogEvent(string name, Dictionary<string, object> parameters) =>
        CallStatic(METHOD_LOG_EVENT_PARAMS, name, JsonConvert.SerializeObject(parameters));
}
