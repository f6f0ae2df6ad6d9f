using Engine;

namespace Quenlith.Services;

/// <summary>The platform's social service: its own event log, and a login. Callbacks come on the platform's thread.</summary>
public abstract class QzFacebookManager : QzAndroidJavaSingletone<QzFacebookManager>
{
    const string METHOD_INIT = "QzFacebookInit";
    const string METHOD_LOGIN = "QzFacebookLogin";
    const string METHOD_LOGIN_WITH_GET_DATA = "QzFacebookLoginWithGetData";
    const string METHOD_LOGOUT = "QzFacebookLogout";
    const string METHOD_IS_LOGIN = "QzFacebookIsLogin";
    const string METHOD_GET_CURRENT_USER_TOKEN = "QzFacebookGetCurrentUserToken";
    const string METHOD_LOG_EVENT = "QzFacebookLogEvent";
    const string METHOD_LOG_EVENT_WITHOUT_VALUE = "QzFacebookLogEventWithEmptyValue";
    const string METHOD_LOG_PURCHASE = "QzFacebookLogPurchase";

    static readonly Static<State> state = new(() => new State());

    public static event Action<string> OnTokenGet
    {
        add => state.Value.tokenReceived.Add(value);
        remove => state.Value.tokenReceived.Remove(value);
    }

    /// <summary>Null until a platform delivers it; a desktop never does.</summary>
    public static UserProfile? Profile => state.Value.profile;

    public static UserFriends? Friends => state.Value.friends;

    public static string Email => state.Value.email;

    /// <summary>Call it before <see cref="Initialize"/>. The value is not passed on to this service.</summary>
    public static void SetUserConsent(bool isConsentAvailable) => state.Value.isConsentSpecified = true;

    public static void Initialize()
    {
        if (UserConsent.Require(state.Value.isConsentSpecified))
            CallStatic(METHOD_INIT, QzFacebookSettings.AppID(), QzFacebookSettings.DisplayName(), QzFacebookSettings.ClientToken());
    }

    public static void LogEvent(string eventName, double valueToSum, Dictionary<string, string>? parameters) =>
        CallStatic(METHOD_LOG_EVENT, [eventName, valueToSum, .. ToArguments(parameters)]);

    public static void LogEventWithoutValue(string eventName, Dictionary<string, string>? parameters) =>
        CallStatic(METHOD_LOG_EVENT_WITHOUT_VALUE, [eventName, .. ToArguments(parameters)]);

    public static void LogPurchase(double amount, string currency, Dictionary<string, string>? parameters) =>
        CallStatic(METHOD_LOG_PURCHASE, [amount, currency, .. ToArguments(parameters)]);

    public static void Login(Action<bool>? callback) => CallStatic(METHOD_LOGIN, LoginProxy(callback));

    /// <summary>Logs in and asks for the token too.</summary>
    public static void LoginWithGetData(Action<bool>? callback) =>
        CallStatic(METHOD_LOGIN_WITH_GET_DATA, LoginProxy(callback), null, null, null, Proxy(CurrentUserToken));

    /// <summary>Clears the profile, friends, e-mail and token at once.</summary>
    public static void Logout(Action<bool>? callback)
    {
        CallStatic(METHOD_LOGOUT, LoginProxy(callback));
        state.Value.profile = null;
        state.Value.friends = null;
        state.Value.email = "";
        state.Value.accessToken = "";
    }

    public static bool IsLogin() => state.Value.isLogin = CallStatic<bool>(METHOD_IS_LOGIN);

    /// <summary>Asks for the token of a user who is logged in; it comes through <see cref="OnTokenGet"/>.</summary>
    public static void GetCurrentAccessToken()
    {
        if (state.Value.isLogin)
            CallStatic(METHOD_GET_CURRENT_USER_TOKEN, Proxy(CurrentUserToken));
    }

    /// <summary>The token that is held now. A newer one is asked for, which later calls will see.</summary>
    public static string GetCurrentUserToken()
    {
        GetCurrentAccessToken();
        return state.Value.accessToken;
    }

    /// <summary>This platform has no such request.</summary>
    public static void GetUserProfile() { }

    /// <inheritdoc cref="GetUserProfile"/>
    public static void GetUserEmail() { }

    /// <inheritdoc cref="GetUserProfile"/>
    public static void GetUserFriends() { }

    public static void CurrentUserEmail(string email) => state.Value.email = email;

    public static void CurrentUserProfile(string? profile)
    {
        if (!string.IsNullOrEmpty(profile))
            state.Value.profile = NativeJson.ReadObject<UserProfile>(profile);
    }

    public static void CurrentUserFriends(string? friends)
    {
        if (!string.IsNullOrEmpty(friends))
            state.Value.friends = NativeJson.ReadObject<UserFriends>(friends);
    }

    static NativeProxyCallback LoginProxy(Action<bool>? callback)
    {
        state.Value.facebookLoginStateChangeCallback = callback;
        return Proxy(ActivatedFacebookLogin);
    }

    static void ActivatedFacebookLogin(bool login)
    {
        state.Value.isLogin = login;
        state.Value.facebookLoginStateChangeCallback?.Invoke(login);
    }

    static void CurrentUserToken(string token)
    {
        state.Value.accessToken = token;
        state.Value.tokenReceived.Handlers?.Invoke(token);
    }

    /// <summary>A user, with the field names of the service's JSON.</summary>
    public sealed class UserProfile
    {
        public string? id;
        public string? cover;
        public string? name;
        public string? first_name;
        public string? last_name;
        public string? age_range;
        public string? link;
        public string? gender;
        public string? locale;
        public string? picture;
        public string? timezone;
        public string? updated_time;
        public string? verified;
    }

    /// <summary>A user's friends, with the field name of the service's JSON.</summary>
    public sealed class UserFriends
    {
        public List<UserProfile>? data;
    }

    sealed class State
    {
        internal readonly Subscribers<Action<string>> tokenReceived = new();
        internal Action<bool>? facebookLoginStateChangeCallback;
        internal UserProfile? profile;
        internal UserFriends? friends;
        internal string email = "";
        internal string accessToken = "";
        internal bool isLogin;
        internal bool isConsentSpecified;
    }
}
