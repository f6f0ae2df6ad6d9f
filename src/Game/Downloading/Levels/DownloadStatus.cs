namespace Quenlith.Downloading;

/// <summary>The step that an update of the levels is in. Even one that has failed passes through all of them.</summary>
public enum DownloadStatus
{
    NonInprogress = 0,
    CheckLock = 1,
    CheckUpdateKey = 2,
    LoadManifestRegistry = 3,
    LoadManifest = 4,
    LoadBranches = 5,
}
