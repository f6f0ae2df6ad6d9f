namespace Modules.TextRendering;

/// <summary>A wrapped text: its lines, their widths in font pixels, and the characters that a tag colours.</summary>
public sealed class TextLabelInfo
{
    public List<string> Strings { get; } = [];

    public List<float> Length { get; } = [];

    public Dictionary<TextLabelCharacterLocation, TextLabelCharacterAttributes> Attributes { get; } = [];

    /// <summary>The characters of all lines, spaces included.</summary>
    public int TotalCount => Strings.Sum(line => line.Length);

    public float MaxLength => Length.DefaultIfEmpty().Max();

    public void Append(string str, float length)
    {
        Strings.Add(str);
        Length.Add(length);
    }
}
