namespace Quenlith.Downloading;

/// <summary>When a transfer that stalls or crawls is cut off.</summary>
public class SeverableDownloadSettings
{
    /// <summary>Seconds after sending in which no rule applies.</summary>
    public float checkDownloadDormantTime = 10;

    /// <summary>Bytes a second that must come on average from then on; 0 for any speed.</summary>
    public float minDownloadSpeed = 512;

    /// <summary>Seconds that may pass without a new byte.</summary>
    public float maxNoNewBytesTime = 10;
}
