/*
 * Forwards attribution calls to the platform through the inherited CallStatic. SetUserConsent must
 * come first, because Initialize hands the flag it sets to UserConsent.Require and starts the
 * service only if that returns true. Both ways of logging end in LogRichEvent.
 */
using Engine;
using Modules.Logging;

namespace Quenlith.Services;

/// <summary>The platform's attribution service, which logs events for advertising campaigns.</summary>
public abstract class QzAppsflyerManager : QzAndroidJavaSingletone<QzAppsflyerManager>
{
    const string METHOD_INIT = "QzAppsflyerInit";
    const string METHOD_SET_CONSENT = "QzAppsflyerSetUserConsent";
    const string METHOD_LOG_RICH_EVENT = "QzAppsflyerLogRichEvent";
    const string METHOD_GET_USER_ID = "QzAppsflyerGetUserID";
    const string OnlyParameter = "af_param_1";

    static readonly Static<bool> isConsentSpecified = new(() => false);

    /// <summary>Call it before <see cref="Initialize"/>.</summary>
    public static void SetUserConsent(bool isConsentAvailable)
    {
        CallStatic(METHOD_SET_CONSENT, isConsentAvailable);
        isConsentSpecified.Value = true;
    }

    public static void Initialize()
    {
        if (UserConsent.Require(isConsentSpecified.Value))
            CallStatic(METHOD_INIT, QzAppsflyerSettings.DevKey(), CustomDebug.Enable);
    }

    /// <summary>
    /// Wraps the value in a dictionary with one fixed key; a null value is sent as an empty string.
    /// </summary>
    public static void LogEvent(string eventName, string? value = null) =>
        LogRichEvent(eventName, new Dictionary<string, string> { [OnlyParameter] = value ?? "" });

    /// <summary>
    /// The event name comes first in the argument array, and the arguments made from the parameters
    /// follow it.
    /// </summary>
    public static void LogRichEvent(string eventName, Dictionary<string, string>? parameters) =>
        CallStatic(METHOD_LOG_RICH_EVENT, [eventName, .. ToArguments(parameters)]);

    public static string QzAppsFlyerGetAppsFlyerUID() => CallStatic<string>(METHOD_GET_USER_ID);
}
