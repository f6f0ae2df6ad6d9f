namespace Modules.Match3;

/// <summary>Whether a cell's tiles are to be chosen again.</summary>
public enum RebuildType : byte
{
    Skip = 0,
    Rebuild = 1,
}
