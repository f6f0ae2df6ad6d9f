/*
 * Plays the part of a social network: it logs events and purchases, and lets a test player log in.
 * The token is the whole login state, so being logged in means that it is not empty. Both login
 * calls go through AskToLogIn, which sets the token after the player's answer and then reports
 * through PlatformThread. Logging out empties it again.
 */
using System.Security.Cryptography;
using Engine.Localization;
using Newtonsoft.Json.Linq;
using Quenlith.Services;

namespace Desktop.Services;

/// <summary>The platform's side of <see cref="QzFacebookManager"/>: a test player, whose random token lives in memory only.</summary>
sealed class LocalSocialLogin(EventLog log) : IPlatformClass
{
    const string Service = "social";
    /// <summary>
    /// Counted in hexadecimal characters, not bytes: 32 of them carry 16 random bytes.
    /// </summary>
    const int TokenLength = 32;

    /// <summary>Empty while nobody is logged in.</summary>
    string token = "";

    public object? Call(string methodName, object?[] args)
    {
        switch (methodName, args)
        {
            case ("QzFacebookInit", [string, string, string]):
                break;
            case ("QzFacebookLogEvent", [string name, double value, int, var keys, var values]):
                log.Write(Service, name, new JObject { ["value"] = value, ["parameters"] = EventLog.ToObject(keys, values) });
                break;
            case ("QzFacebookLogEventWithEmptyValue", [string name, int, var keys, var values]):
                // Leaves out the value key altogether, so an event without a value can be told
                // from one whose value is 0.
                log.Write(Service, name, new JObject { ["parameters"] = EventLog.ToObject(keys, values) });
                break;
            case ("QzFacebookLogPurchase", [double amount, string currency, int, var keys, var values]):
                log.Write(Service, "purchase",
                    new JObject { ["amount"] = amount, ["currency"] = currency, ["parameters"] = EventLog.ToObject(keys, values) });
                break;
            case ("QzFacebookLogin", [IPexanorCallback answer]):
                // This call brings no callback for a token; the game can ask for it later with
                // QzFacebookGetCurrentUserToken.
                AskToLogIn(answer, tokenAnswer: null);
                break;
            case ("QzFacebookLoginWithGetData", [IPexanorCallback answer, _, _, _, IPexanorCallback tokenAnswer]):
                AskToLogIn(answer, tokenAnswer);
                break;
            case ("QzFacebookLogout", [IPexanorCallback answer]):
                token = "";
                // False is the new login state, not a sign that logging out failed.
                PlatformThread.Post(() => answer.OnCallback(false));
                break;
            case ("QzFacebookGetCurrentUserToken", [IPexanorCallback tokenAnswer]):
                // Answers even when nobody is logged in, then with an empty token.
                PlatformThread.Post(() => tokenAnswer.OnCallback(token));
                break;
            case ("QzFacebookIsLogin", []):
                return token != "";
            default:
                throw new MissingMethodException(nameof(QzFacebookManager), methodName);
        }

        return null;
    }

    void AskToLogIn(IPexanorCallback answer, IPexanorCallback? tokenAnswer) => Dialog.Confirm(
        Texts.Find("platform.login.title")!, Texts.Find("platform.login.body")!, Texts.Find("platform.login.yes")!, isConfirmed =>
        {
            // A refusal, which includes the back key, empties the token and so also ends an
            // earlier login.
            token = isConfirmed ? RandomNumberGenerator.GetHexString(TokenLength) : "";
            // Both callbacks run in one posted action, which fixes their order: the game learns
            // that the login succeeded before it receives the token. After a refusal the second
            // one is not called.
            PlatformThread.Post(() =>
            {
                answer.OnCallback(isConfirmed);
                if (isConfirmed)
                    tokenAnswer?.OnCallback(token);
            });
        });
}
