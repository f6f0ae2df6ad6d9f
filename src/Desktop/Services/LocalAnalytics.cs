/*
 * Stands in for analytics, remote configuration and a small store of user data. Call answers the
 * queries that return a value and hands everything else to Run, which logs events or does the work
 * and posts the result to PlatformThread. Events pass through the private Write, the one place
 * where consent is checked. Consent and sign-in live in memory only, while the user data is kept
 * in a file.
 */
using Newtonsoft.Json.Linq;
using Quenlith.Services;

namespace Desktop.Services;

/// <summary>The platform's side of <see cref="QzFirebaseManager"/>: events go to the local log, unless the player has refused.</summary>
sealed class LocalAnalytics(EventLog log) : IPlatformClass
{
    readonly RemoteValues remoteValues = new();
    readonly UserFile userData = new("user-data.json");

    /// <summary>
    /// Events are logged until the game reports a refusal.
    /// </summary>
    bool hasConsent = true;
    bool isSignedIn;

    public object? Call(string methodName, object?[] args) => (methodName, args) switch
    {
        ("QzFirebaseGetRemoteConfigInt", [string key]) => remoteValues.Get<int>(key),
        ("QzFirebaseGetRemoteConfigFloat", [string key]) => remoteValues.Get<float>(key),
        ("QzFirebaseFetchRemoteConfigBool", [string key]) => remoteValues.Get<bool>(key),
        ("QzFirebaseFetchRemoteConfigString", [string key]) => remoteValues.GetString(key),
        ("QzFirebaseIsLoggedIn", []) => isSignedIn,
        _ => Run(methodName, args),
    };

    object? Run(string methodName, object?[] args)
    {
        switch (methodName, args)
        {
            case ("QzFirebaseSetUserConsent", [bool consent]):
                hasConsent = consent;
                break;
            case ("QzFirebaseInit", [long, bool, IPexanorCallback fetched, int, string[] keys, string[] values]):
                // Zip pairs each key with the value at the same index and stops at the shorter
                // array. The status is settled here, before the callback is posted, so the game
                // hears of the fetch only once it is over.
                var status = remoteValues.Fetch(keys.Zip(values)) ? RemoteConfigFetchStatus.Success : RemoteConfigFetchStatus.Failure;
                PlatformThread.Post(() => fetched.OnCallback((int)status));
                break;
            case ("QzFirebaseLogEvent", [string name]):
                Write(name, null);
                break;
            case ("QzFirebaseLogEventInt", [string name, int value]):
                Write(name, value);
                break;
            case ("QzFirebaseLogEventParams", [string name, string json]):
                Write(name, new JRaw(json));
                // JRaw puts the received JSON into the entry as it stands. As a plain string it
                // would be logged in quotes, with its own quotes escaped.
                break;
            case ("QzFirebaseSetUserProperty", [string name, string value]):
                // The property's name becomes the key, so setting level to 5 is logged with the
                // values {"level":"5"}.
                Write("user_property", new JObject { [name] = value });
                break;
            case ("QzFirebaseSetCurrentScreen", [string name, string screenClass]):
                Write("screen", new JObject { ["name"] = name, ["class"] = screenClass });
                break;
            case ("QzFirebaseFetchInstanceId", [IPexanorCallback answer]):
                PlatformThread.Post(() => answer.OnCallback(DeviceInfo.UUID));
                break;
            case ("QzFirebaseSignIn", [string token, IPexanorCallback answer]):
                // Any token but an empty one signs in; an empty one signs out and is answered with
                // false.
                isSignedIn = token != "";
                PlatformThread.Post(() => answer.OnCallback(isSignedIn));
                break;
            case ("QzFirebaseSetUserData", [string data, IPexanorCallback answer]):
                // While signed out nothing is written and the answer is false.
                var isStored = isSignedIn && userData.Write(new UserData { data = data });
                PlatformThread.Post(() => answer.OnCallback(isStored));
                break;
            case ("QzFirebaseGetUserData", [IPexanorCallback answer]):
                // Signed out, the answer is the same empty string as for data never set, and the
                // file is not read.
                var stored = isSignedIn ? userData.Read<UserData>().data : "";
                PlatformThread.Post(() => answer.OnCallback(stored));
                break;
            default:
                throw new MissingMethodException(nameof(QzFirebaseManager), methodName);
        }

        return null;
    }

    /// <summary>
    /// An event that comes without consent is dropped, not kept for later.
    /// </summary>
    void Write(string name, JToken? values)
    {
        if (hasConsent)
            log.Write("analytics", name, values);
    }

    sealed class UserData
    {
        /// <summary>
        /// Starts empty, so that a fresh record answers with an empty string instead of null.
        /// </summary>
        public string data = "";
    }
}
