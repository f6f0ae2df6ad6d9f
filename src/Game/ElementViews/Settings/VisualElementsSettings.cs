namespace Quenlith;

/// <summary>The looks of all elements of a set.</summary>
public class VisualElementsSettings<TSettings, TEnum> : Engine.Asset
    where TSettings : VisualElementSettings<TEnum>
    where TEnum : struct, Enum
{
    public CommonVisualSettings commonSettings;
    public List<TSettings> elements = [];

    public CommonVisualSettings CommonSettings => commonSettings;

    public IReadOnlyList<TSettings> Elements => elements;

    /// <summary>The first entry for that value, or null.</summary>
    public TSettings? Find(TEnum type) => elements.Find(element => element.type.Equals(type));
}
