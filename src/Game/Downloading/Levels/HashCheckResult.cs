namespace Quenlith.Downloading;

/// <summary>Whether a cached level is the one that was fetched.</summary>
public enum HashCheckResult
{
    Ok = 0,
    NoInfoFile = 1,
    InfoFileCorrupted = 2,
    HashCheckFailed = 4,
}
