namespace Quenlith.Downloading;

/// <summary>Why an update fetches no levels.</summary>
[Flags]
public enum DownloadError
{
    None = 0,
    Lock = 1,
    SkippedUpdateKey = 2,
    ErrorUpdateKey = 4,
    ManifestRegistryFailed = 8,
    ManifestRegistryVersionNotFound = 16,
    Manifest = 32,
}
