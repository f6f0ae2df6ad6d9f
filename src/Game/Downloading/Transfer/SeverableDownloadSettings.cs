namespace Quenlith.Downloading;

/// <summary>The limits at which a stalled or slow transfer is aborted.</summary>
public class SeverableDownloadSettings
{
    /// <summary>Seconds after sending in which no rule applies.</summary>
    public float checkDownloadDormantTime = 10;

    /// <summary>The minimum average bytes per second from then on; 0 for any speed.</summary>
    public float minDownloadSpeed = 512;

    /// <summary>Seconds that may pass without a new byte.</summary>
    public float maxNoNewBytesTime = 10;
}
