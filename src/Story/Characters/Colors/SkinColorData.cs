namespace Modules.Story;

/// <summary>The colours of a character's skin, lips, lashes and eye shadow.</summary>
public class SkinColorData
{
    public string? name;
    public SkinColorDataSubset headSkinData = new();
    public SkinColorDataSubset bodySkinData = new();
    public SkinColorDataSubset lipsSkinData = new();
    public CommonColorDataSubset lashesData = new();
    public CommonColorDataSubset lipsData = new();
    public CommonColorDataSubset shadesData = new();
}
