namespace Modules.Match3;

/// <summary>How stored data is packed.</summary>
public enum Compression
{
    None = 0,
    Zlib = 1,
}
