using Engine;

namespace Quenlith.Services;

/// <summary>Enforces that no service which collects data starts before the player's consent or refusal has been set.</summary>
static class UserConsent
{
    /// <summary>Whether the service may start. Starting before consent was specified is a programming error and quits the game.</summary>
    internal static bool Require(bool isConsentSpecified)
    {
        if (isConsentSpecified)
            return true;

        Log.Error("You should call SetUserConsent method before Initialize!");
        GameLoop.Quit();
        return false;
    }
}
