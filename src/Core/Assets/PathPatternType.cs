namespace Modules.Assets;

/// <summary>What <see cref="PathUtils.FindPathByPattern"/> looks for.</summary>
public enum PathPatternType
{
    File = 1,
    Directory = 2,
}
