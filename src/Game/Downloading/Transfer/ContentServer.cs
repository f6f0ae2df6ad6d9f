using Engine.Platform;

namespace Quenlith.Downloading;

/// <summary>The address of the content server. The game ships without one, and then sends no requests.</summary>
public static class ContentServer
{
    /// <summary>The preference that names the server's root address.</summary>
    public const string PreferenceKey = "content_server";

    /// <summary>The address of an environment's folder below a root, or else below the one of the preference; null if neither is set.</summary>
    public static string? UrlOf(string rootUrl, EnvironmentType environment) =>
        (rootUrl == "" ? Preferences.Current.GetString(PreferenceKey) : rootUrl) is { Length: > 0 } root ? Join(root, FolderOf(environment)) : null;

    public static string FolderOf(EnvironmentType environment) => environment == EnvironmentType.Dev ? "DEV" : "PROD";

    public static string Join(string left, string right) => left.EndsWith('/') ? left + right : $"{left}/{right}";

    /// <summary>Files are fetched only from trusted addresses: their hashes detect corruption but do not authenticate them.</summary>
    public static bool IsAllowed(string? url) => Uri.TryCreate(url, UriKind.Absolute, out var address) && WebRequest.IsTrusted(address);
}
