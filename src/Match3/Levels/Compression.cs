namespace Modules.Match3;

/// <summary>How stored data is compressed.</summary>
public enum Compression
{
    None = 0,
    Zlib = 1,
}
