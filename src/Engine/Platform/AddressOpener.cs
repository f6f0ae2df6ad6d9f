using System.Diagnostics;

namespace Engine.Platform;

/// <summary>Opens web and mail addresses outside the application.</summary>
public static class AddressOpener
{
    static readonly Static<Action<Uri>?> opener = new(() => null);

    /// <summary>
    /// What opens an address; a window sets <see cref="OpenWithSystem"/>. Without one an address is only logged.
    /// </summary>
    public static Action<Uri>? Opener
    {
        get => opener.Value;
        set => opener.Value = value;
    }

    /// <summary>Opens an absolute http, https or mailto address. Anything else is logged and returns false.</summary>
    public static bool Open(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme is not ("http" or "https" or "mailto"))
        {
            Log.Error($"Cannot open '{address}': only http, https and mailto addresses are allowed");
            return false;
        }

        Log.Info($"Open {uri.AbsoluteUri}");
        try
        {
            Opener?.Invoke(uri);
            return true;
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"{uri.AbsoluteUri} can't be opened");
            return false;
        }
    }

    /// <summary>Hands the address to the program that the user has chosen for its kind.</summary>
    public static void OpenWithSystem(Uri uri) =>
        Process.Start(new ProcessStartInfo(uri.AbsoluteUri) { UseShellExecute = true })?.Dispose();
}
