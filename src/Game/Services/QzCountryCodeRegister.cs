namespace Quenlith.Services;

/// <summary>The country that the player is in. It isn't asked for, and one stands for all.</summary>
public static class QzCountryCodeRegister
{
    public static string LocalPlayerCountryCode => "BY";
}
