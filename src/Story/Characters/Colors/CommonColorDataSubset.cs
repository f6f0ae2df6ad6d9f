using Engine;

namespace Modules.Story;

/// <summary>A tint that applies within a range of brightness.</summary>
public class CommonColorDataSubset
{
    public Color32 color = new(0, 0, 0);
    public float lowValue;
    public float highValue = 1;
}
