namespace Quenlith.Services;

/// <summary>How the fetch of the remote values ended.</summary>
public enum RemoteConfigFetchStatus
{
    NoFetchYet = 0,
    Success = 1,
    Failure = 2,
    Throttled = 3,
}
