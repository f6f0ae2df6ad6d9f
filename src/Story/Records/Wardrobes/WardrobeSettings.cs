using Engine;

namespace Modules.Story;

/// <summary>A wardrobe: the player picks one set in each slot, and the sum of their prices picks the exit.</summary>
public class WardrobeSettings
{
    [Stored] List<WardrobeSlotData> wardrobeSlotDatas = [];
    [Stored] List<WardrobeAnimationData> wardrobeAnimationDatas = [];
    [Stored] List<AnswerData> transferDatas = [];
    public MinMax<int> MinMaxPrice;

    public WardrobeSettings() { }

    public WardrobeSettings(WardrobeSettings other)
    {
        wardrobeSlotDatas.CopyFrom(other.wardrobeSlotDatas, static item => new WardrobeSlotData(item));
        wardrobeAnimationDatas.CopyFrom(other.wardrobeAnimationDatas, static item => new WardrobeAnimationData(item));
        transferDatas.CopyFrom(other.transferDatas, static item => new AnswerData(item));
        MinMaxPrice = other.MinMaxPrice;
    }

    public List<WardrobeSlotData> WardrobeSlotDatas => wardrobeSlotDatas;

    /// <summary>How the heroine reacts to each star of the price bar.</summary>
    public List<WardrobeAnimationData> WardrobeAnimationDatas => wardrobeAnimationDatas;

    /// <summary>The exits, one for each whole star of the price; a price of 0 takes the first.</summary>
    public List<AnswerData> TransferDatas => transferDatas;

    public bool IsEmpty => wardrobeSlotDatas.Count == 0;

    public bool IsAnimationEmpty => wardrobeAnimationDatas.Count == 0;
}
