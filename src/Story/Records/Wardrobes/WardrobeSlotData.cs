using Engine;

namespace Modules.Story;

/// <summary>The sets of which the heroine wears one at a time.</summary>
public class WardrobeSlotData
{
    [Stored] List<WardrobeSetData> wardrobeSetDatas = [];
    public int defaultSetIndex;

    public WardrobeSlotData() { }

    public WardrobeSlotData(WardrobeSlotData other)
    {
        wardrobeSetDatas.CopyFrom(other.wardrobeSetDatas, static item => new WardrobeSetData(item));
        defaultSetIndex = other.defaultSetIndex;
    }

    public List<WardrobeSetData> WardrobeSetDatas => wardrobeSetDatas;
}
