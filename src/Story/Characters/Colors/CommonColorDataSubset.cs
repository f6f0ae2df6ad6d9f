using Engine;

namespace Modules.Story;

/// <summary>A tint for what is neither too dark nor too bright.</summary>
public class CommonColorDataSubset
{
    public Color32 color = new(0, 0, 0);
    public float lowValue;
    public float highValue = 1;
}
