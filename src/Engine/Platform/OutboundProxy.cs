using System.Net;

namespace Engine.Platform;

/// <summary>
/// The system's proxy, which is never asked for an address of this machine: its answer would come from elsewhere, and plain http is
/// trusted from here only.
/// </summary>
sealed class OutboundProxy : IWebProxy
{
    public ICredentials? Credentials
    {
        get => HttpClient.DefaultProxy.Credentials;
        set => HttpClient.DefaultProxy.Credentials = value;
    }

    public Uri? GetProxy(Uri destination) => HttpClient.DefaultProxy.GetProxy(destination);

    public bool IsBypassed(Uri host) => host.IsLoopback || HttpClient.DefaultProxy.IsBypassed(host);
}
