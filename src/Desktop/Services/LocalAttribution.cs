/*
 * Writes attribution events to the shared EventLog while consent holds, and gives the device's
 * UUID as the user id.
 */
using Quenlith.Services;

namespace Desktop.Services;

/// <summary>The platform's side of <see cref="QzAppsflyerManager"/>: events go to the local log, unless the player has refused.</summary>
sealed class LocalAttribution(EventLog log) : IPlatformClass
{
    /// <summary>
    /// Consent is assumed until the game reports otherwise, and is not stored between runs.
    /// </summary>
    bool hasConsent = true;

    public object? Call(string methodName, object?[] args)
    {
        switch (methodName, args)
        {
            case ("QzAppsflyerSetUserConsent", [bool consent]):
                hasConsent = consent;
                return null;
            case ("QzAppsflyerInit", [string, bool]):
                return null;
            case ("QzAppsflyerLogRichEvent", [string name, int, var keys, var values]):
                // Keys and values may be null: the var patterns accept that, and ToObject turns it
                // into an empty object.
                if (hasConsent)
                    log.Write("attribution", name, EventLog.ToObject(keys, values));
                return null;
            case ("QzAppsflyerGetUserID", []):
                return DeviceInfo.UUID;
            default:
                throw new MissingMethodException(nameof(QzAppsflyerManager), methodName);
        }
    }
}
