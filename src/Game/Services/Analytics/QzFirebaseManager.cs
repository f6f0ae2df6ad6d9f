/*
 * Bridges the game to the platform's analytics service through CallStatic, with one shared State
 * object for flags, subscribers and pending callbacks. SetUserConsent has to precede Initialize,
 * which passes on the default values and then marks the service as initialized. Requests that
 * answer later store the caller's callback in the state and hand the platform a proxy to a private
 * method, which looks the callback up when the answer arrives. The user data calls also need a
 * database address in the settings.
 */
using Engine;
using Modules.Json;

namespace Quenlith.Services;

/// <summary>
/// The platform's analytics service: event logging, remote configuration and optional per-user data. Callbacks come on the
/// platform's thread; a second request replaces the callback of the first.
/// </summary>
public abstract class QzFirebaseManager : QzAndroidJavaSingletone<QzFirebaseManager>
{
    const string METHOD_INIT = "QzFirebaseInit";
    const string METHOD_SET_CONSENT = "QzFirebaseSetUserConsent";
    const string METHOD_FETCH_INSTANCE_ID = "QzFirebaseFetchInstanceId";
    const string METHOD_LOG_EVENT = "QzFirebaseLogEvent";
    const string METHOD_LOG_EVENT_INT = "QzFirebaseLogEventInt";
    const string METHOD_LOG_EVENT_PARAMS = "QzFirebaseLogEventParams";
    const string METHOD_FETCH_INT = "QzFirebaseGetRemoteConfigInt";
    const string METHOD_FETCH_FLOAT = "QzFirebaseGetRemoteConfigFloat";
    const string METHOD_FETCH_BOOL = "QzFirebaseFetchRemoteConfigBool";
    const string METHOD_FETCH_STRING = "QzFirebaseFetchRemoteConfigString";
    const string METHOD_SET_USER_PROPERTY = "QzFirebaseSetUserProperty";
    const string METHOD_SET_CURRENT_SCREEN = "QzFirebaseSetCurrentScreen";
    const string METHOD_SIGN_IN = "QzFirebaseSignIn";
    const string METHOD_IS_LOGGED_IN = "QzFirebaseIsLoggedIn";
    const string METHOD_SET_USER_DATA = "QzFirebaseSetUserData";
    const string METHOD_GET_USER_DATA = "QzFirebaseGetUserData";

    static readonly Static<State> state = new(() => new State());

    public static event Action<RemoteConfigFetchStatus> OnRemoteConfigDidFetch
    {
        add => state.Value.remoteConfigFetched.Add(value);
        remove => state.Value.remoteConfigFetched.Remove(value);
    }

    public static event Action OnInitialize
    {
        add => state.Value.initialized.Add(value);
        remove => state.Value.initialized.Remove(value);
    }

    public static bool IsInitialized
    {
        get => state.Value.isInitialized;
        set
        {
            // Setting the same value again does nothing, so a second Initialize does not raise
            // OnInitialize again.
            if (state.Value.isInitialized == value)
                return;

            // The flag is stored before the handlers run, so a handler that reads IsInitialized
            // already sees true. A change to false notifies nobody.
            state.Value.isInitialized = value;
            if (value)
                state.Value.initialized.Handlers?.Invoke();
        }
    }

    /// <summary>Whether a fetch has finished, successfully or not.</summary>
    public static bool IsRemoteConfigDidFetched => state.Value.isRemoteConfigDidFetched;

    /// <summary>
    /// Before initialization this is false without any call to the platform, because the &amp;&amp;
    /// stops at its first operand.
    /// </summary>
    public static bool IsLoggedIn => IsInitialized && CallStatic<bool>(METHOD_IS_LOGGED_IN);

    static QzFirebaseSettings Settings => QzFirebaseSettings.Instance;

    /// <summary>Call it before <see cref="Initialize"/>.</summary>
    public static void SetUserConsent(bool isConsentAvailable)
    {
        CallStatic(METHOD_SET_CONSENT, isConsentAvailable);
        state.Value.isConsentSpecified = true;
    }

    /// <summary>Hands over the default values and starts the fetch. Events may be logged before it.</summary>
    public static void Initialize()
    {
        if (!UserConsent.Require(state.Value.isConsentSpecified))
            return;

        var defaults = Settings.DefaultValues;
        // The defaults travel as a count and two parallel arrays, in which equal indexes belong
        // together: the pairs (a, 1) and (b, 2) become 2, [a, b] and [1, 2]. Both arrays must
        // therefore come from the same list in the same order.
        CallStatic(METHOD_INIT, Settings.CacheExpiration, false, Proxy(RemoteConfigDidFetch), defaults.Count,
            defaults.Select(entry => entry.key).ToArray(), defaults.Select(entry => entry.value).ToArray());
        // This comes after the platform call, so the flag stays false and no handler runs if that
        // call throws. The fetch answers on another thread and may arrive before or after this
        // line.
        IsInitialized = true;
    }

    public static void LogEvent(string name) => CallStatic(METHOD_LOG_EVENT, name);

    public static void LogEvent(string name, int value) => CallStatic(METHOD_LOG_EVENT_INT, name, value);

    /// <summary>
    /// The parameters are serialized to JSON, so the whole dictionary crosses to the platform as
    /// one string argument.
    /// </summary>
    public static void LogEvent(string name, Dictionary<string, object> parameters) =>
        CallStatic(METHOD_LOG_EVENT_PARAMS, name, JsonConvert.SerializeObject(parameters));

    public static void SetUserProperty(string propertyName, string propertyValue) =>
        CallStatic(METHOD_SET_USER_PROPERTY, propertyName, propertyValue);

    public static void SetScreenName(string screenName, string screenClass) => CallStatic(METHOD_SET_CURRENT_SCREEN, screenName, screenClass);

    public static int GetRemoteSettingsInt(string key) => CallStatic<int>(METHOD_FETCH_INT, key);

    public static float GetRemoteSettingsFloat(string key) => CallStatic<float>(METHOD_FETCH_FLOAT, key);

    public static bool GetRemoteSettingsBool(string key) => CallStatic<bool>(METHOD_FETCH_BOOL, key);

    public static string? GetRemoteSettingsString(string key) => CallStatic<string?>(METHOD_FETCH_STRING, key);

    /// <summary>Empty for a key without a default.</summary>
    public static string GetDefaultStringValueByKey(string key) => Settings.DefaultValues.FirstOrDefault(entry => entry.key == key).value ?? "";

    public static void FetchInstanceId(Action<string>? fetchCallback)
    {
        // The callback is stored before the request starts, because the answer comes on the
        // platform's thread and could arrive before CallStatic returns. The other requests keep
        // the same order.
        state.Value.instanceIdCallback = fetchCallback;
        CallStatic(METHOD_FETCH_INSTANCE_ID, Proxy(InstanceIdReceived));
    }

    public static void SignIn(string token, Action<bool>? callback)
    {
        state.Value.signInCallback = callback;
        CallStatic(METHOD_SIGN_IN, token, Proxy(SignInCompleteCallback));
    }

    public static void SetUserData(string data, Action<bool>? callback)
    {
        // The check comes before the callback is stored, so a call that throws leaves the callback
        // of an earlier request in place.
        RequireDatabase(nameof(SetUserData));
        state.Value.setUserDataCallback = callback;
        CallStatic(METHOD_SET_USER_DATA, data, Proxy(SetUserDataCompleteCallback));
    }

    public static void GetUserData(Action<string>? callback)
    {
        RequireDatabase(nameof(GetUserData));
        state.Value.getUserDataCallback = callback;
        CallStatic(METHOD_GET_USER_DATA, Proxy(GetUserDataCompleteCallback));
    }

    static void RequireDatabase(string operation)
    {
        // A null address counts as missing, just like an empty one.
        if (string.IsNullOrEmpty(Settings.DatabaseUrl))
            throw new InvalidOperationException($"{nameof(QzFirebaseManager)}.{operation}() no set database url!");
    }

    static void RemoteConfigDidFetch(int remoteConfigStatus)
    {
        // The flag is set before the handlers are invoked, so they already see the fetch as
        // finished, whatever its status.
        state.Value.isRemoteConfigDidFetched = true;
        // The platform's number is cast directly, so it has to agree with the enum's values: 1
        // arrives as Success and 3 as Throttled.
        state.Value.remoteConfigFetched.Handlers?.Invoke((RemoteConfigFetchStatus)remoteConfigStatus);
    }

    /// <summary>
    /// The callback stays stored after it has run, until the next FetchInstanceId replaces it.
    /// </summary>
    static void InstanceIdReceived(string instanceId) => state.Value.instanceIdCallback?.Invoke(instanceId);

    /// <summary>
    /// The exchange takes the callback and clears the field in one atomic step, so one stored
    /// callback runs at most once. As the field is already empty when the callback runs, the
    /// callback may itself call SignIn without its new callback being erased.
    /// </summary>
    static void SignInCompleteCallback(bool isCompleted) => Interlocked.Exchange(ref state.Value.signInCallback, null)?.Invoke(isCompleted);

    static void SetUserDataCompleteCallback(bool isCompleted) =>
        Interlocked.Exchange(ref state.Value.setUserDataCallback, null)?.Invoke(isCompleted);

    static void GetUserDataCompleteCallback(string data) => Interlocked.Exchange(ref state.Value.getUserDataCallback, null)?.Invoke(data);

    sealed class State
    {
        internal readonly Subscribers<Action<RemoteConfigFetchStatus>> remoteConfigFetched = new();
        internal readonly Subscribers<Action> initialized = new();
        internal Action<string>? instanceIdCallback;
        /// <summary>
        /// This and the two callbacks below must remain writable fields, since Interlocked.Exchange
        /// takes them by reference.
        /// </summary>
        internal Action<bool>? signInCallback;
        internal Action<bool>? setUserDataCallback;
        internal Action<string>? getUserDataCallback;
        internal bool isRemoteConfigDidFetched;
        internal bool isInitialized;
        internal bool isConsentSpecified;
    }
}
