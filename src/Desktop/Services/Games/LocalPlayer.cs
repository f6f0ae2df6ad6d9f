/*
 * Signs the one local player in and reports who it is. Authenticate asks through Dialog, and a yes
 * runs SignIn on the stored GamesAccount, whose isSignedIn flag LocalGamesService and
 * LocalLeaderboards check as well. The flag is read from the file on each query, so there is no
 * copy here to keep in step.
 */
using Engine.Localization;
using Engine.Storage;
using Quenlith.Services;

namespace Desktop.Services;

/// <summary>The platform's side of <see cref="QzLocalUserGPGS"/>: a local profile, whose sign-in lasts until it is signed out.</summary>
sealed class LocalPlayer : IPlatformClass
{
    public object? Call(string methodName, object?[] args)
    {
        switch (methodName, args)
        {
            case ("QzLocalUserGPGSAuthenticate", [IPexanorCallback answer]):
                Authenticate(answer);
                return null;
            case ("QzLocalUserGPGSIsAuthenticated", []):
                return GamesAccount.Read().isSignedIn;
            case ("QzLocalUserGPGSIsUnderage", []):
                return false;
            case ("QzLocalUserGPGSGetCurrentPlayerJSON", []):
                // The game gets an empty string, not null, while signed out.
                return GamesAccount.Read() is { isSignedIn: true } account ? ProfileOf(account) : "";
            default:
                throw new MissingMethodException(nameof(QzLocalUserGPGS), methodName);
        }
    }

    static string ProfileOf(GamesAccount account) =>
        StoredText.Write(new QzNativeUserProfile { id = account.playerId, name = GamesAccount.PlayerName, displayName = GamesAccount.PlayerName });

    static void Authenticate(IPexanorCallback answer)
    {
        // Someone already signed in is not asked again. Otherwise the answer is true only if the
        // player agreed and the change was stored.
        if (GamesAccount.Read().isSignedIn)
            PlatformThread.Answer(answer, true);
        else
            Dialog.Confirm(Texts.Find("platform.login.title")!, Texts.Find("platform.login.body")!, Texts.Find("platform.login.yes")!,
                isConfirmed => PlatformThread.Answer(answer, isConfirmed && GamesAccount.Change(SignIn)));
    }

    static void SignIn(GamesAccount account)
    {
        account.isSignedIn = true;
        // The id is made once and survives signing out, because stored scores are recognised as
        // the player's own by it.
        if (account.playerId == "")
            account.playerId = Guid.NewGuid().ToString("N");
    }
}
