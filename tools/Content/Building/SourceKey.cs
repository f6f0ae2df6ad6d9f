using System.Security.Cryptography;
using System.Text;

namespace Content.Building;

/// <summary>A hash of a product's inputs, identical on every machine.</summary>
public sealed class SourceKey
{
    readonly IncrementalHash hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);

    public SourceKey Add(string text) => Add(Encoding.UTF8.GetBytes(text));

    public SourceKey Add(ReadOnlySpan<byte> bytes)
    {
        // The length keeps "ab" + "c" apart from "a" + "bc".
        hash.AppendData(BitConverter.GetBytes(bytes.Length));
        hash.AppendData(bytes);
        return this;
    }

    /// <summary>Adds a file's name and content.</summary>
    public SourceKey AddFile(string file) => Add(Path.GetFileName(file)).Add(File.ReadAllBytes(file));

    public override string ToString() => Convert.ToHexString(hash.GetCurrentHash());
}
