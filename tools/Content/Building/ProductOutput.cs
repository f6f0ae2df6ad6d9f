using System.Text;
using Engine.Formats;
using Newtonsoft.Json;

namespace Content.Building;

/// <summary>Collects a product's outputs: files in the packed folder, index entries and resource paths.</summary>
public sealed class ProductOutput(string folder)
{
    static readonly JsonSerializerSettings compact = new() { NullValueHandling = NullValueHandling.Ignore };

    public ContentIndex Entries { get; } = new();

    /// <summary>Relative to the packed folder, with forward slashes.</summary>
    public List<string> Files { get; } = [];

    /// <summary>Resource paths with the extension of their kind: "Pieces/star.png".</summary>
    public List<string> Assets { get; } = [];

    /// <summary>Writes a file atomically and returns its name for the index.</summary>
    public string Write(string file, ReadOnlySpan<byte> bytes)
    {
        PackedFile.Write(Path.Combine(folder, file), bytes);
        Files.Add(file);
        return file;
    }

    public string WriteRecord(string file, object record) =>
        Write(file, Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(record, compact)));
}
