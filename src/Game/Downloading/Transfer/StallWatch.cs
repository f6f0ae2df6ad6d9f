namespace Quenlith.Downloading;

/// <summary>Watches one transfer frame by frame and decides when to abort it.</summary>
public sealed class StallWatch(SeverableDownloadSettings settings)
{
    float timeWithoutBytes;
    long seenBytes;

    public float TotalTime { get; private set; }

    /// <summary>The reason to abort the transfer now, or null.</summary>
    public string? Advance(float seconds, long downloadedBytes)
    {
        TotalTime += seconds;
        if (TotalTime <= settings.checkDownloadDormantTime)
            return null;

        timeWithoutBytes = downloadedBytes > seenBytes ? 0 : timeWithoutBytes + seconds;
        seenBytes = downloadedBytes;
        if (timeWithoutBytes > settings.maxNoNewBytesTime)
            return $"time no bytes: {timeWithoutBytes}";

        var speed = downloadedBytes / (TotalTime - settings.checkDownloadDormantTime);
        return speed < settings.minDownloadSpeed ? $"min speed: {speed} b/s" : null;
    }
}
