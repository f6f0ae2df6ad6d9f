using Engine;

namespace Quenlith.Services;

/// <summary>The rule that no service which collects data starts before it was told the player's consent or refusal.</summary>
static class UserConsent
{
    /// <summary>Starting without having been told is a programming error, and closes the game.</summary>
    internal static bool Demand(bool isConsentSpecified)
    {
        if (isConsentSpecified)
            return true;

        Log.Error("You should call SetUserConsent method before Initialize!");
        GameLoop.Quit();
        return false;
    }
}
