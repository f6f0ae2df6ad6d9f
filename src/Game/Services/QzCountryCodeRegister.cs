namespace Quenlith.Services;

/// <summary>The player's country code. This platform doesn't detect it and returns a fixed one. Not used by the game.</summary>
public static class QzCountryCodeRegister
{
    public static string LocalPlayerCountryCode => "BY";
}
