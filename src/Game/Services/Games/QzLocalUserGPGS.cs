/*
 * Asks a native class about the player's sign-in and starts it on request. The properties
 * authenticated and underage query the platform at each read, while the profile is fetched as JSON
 * once a sign-in has succeeded. Authenticate hands the native side a proxy, and the answer comes
 * back through OnAnswer.
 */
using Engine;
using Engine.Platform;

namespace Quenlith.Services;

/// <summary>The player's sign-in with the games service. Id and name are those of the last successful sign-in.</summary>
public sealed class QzLocalUserGPGS : QzUserProfileGPGS, ILocalUser
{
    /// <summary>
    /// Made with nameof, so renaming either class changes the name that Platform.Find looks for.
    /// </summary>
    public const string NativeClassName = $"com.pexanor.{nameof(QzSocialGPGS)}.{nameof(QzLocalUserGPGS)}";

    const string METHOD_AUTHENTICATE = "QzLocalUserGPGSAuthenticate";
    const string METHOD_IS_AUTHENTICATED = "QzLocalUserGPGSIsAuthenticated";
    const string METHOD_IS_UNDERAGE = "QzLocalUserGPGSIsUnderage";
    const string METHOD_GET_CURRENT_PLAYER_JSON = "QzLocalUserGPGSGetCurrentPlayerJSON";

    static readonly Static<QzLocalUserGPGS?> instance = new(() => null);

    readonly IPlatformClass native = Platform.Find(NativeClassName);

    QzLocalUserGPGS() { }

    public static QzLocalUserGPGS Instance => instance.Value ??= new QzLocalUserGPGS();

    /// <summary>
    /// Null, or a result other than the boolean true, counts as not signed in.
    /// </summary>
    public bool authenticated => native.Call(METHOD_IS_AUTHENTICATED, []) is true;

    public bool underage => native.Call(METHOD_IS_UNDERAGE, []) is true;

    public IUserProfile[] friends => throw new NotImplementedException("The games service has no friends list.");

    /// <summary>The callback comes on the platform's thread.</summary>
    public void Authenticate(Action<bool>? callback)
    {
        native.Call(METHOD_AUTHENTICATE, [QzAndroidJavaCallback.ProxyCallback(OnAnswer, QzAndroidJavaCallback.AtOnce)]);

        void OnAnswer(bool success)
        {
            // The fields are copied before the callback, which can then read them. Unreadable JSON
            // leaves the former ones, and the callback still gets true: it tells of the sign-in,
            // not of the profile.
            if (success && NativeJson.ReadObject<QzNativeUserProfile>((string?)native.Call(METHOD_GET_CURRENT_PLAYER_JSON, [])) is { } profile)
                CopyFields(profile);
            callback?.Invoke(success);
        }
    }

    void ILocalUser.Authenticate(Action<bool, string> callback) => throw new NotImplementedException("The sign-in gives no message.");

    public void LoadFriends(Action<bool> callback) => throw new NotImplementedException("The games service has no friends list.");
}
