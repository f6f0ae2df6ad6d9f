using Modules.Story;

namespace Stage.Reading;

/// <summary>Finds what to wear in a wardrobe to leave it by a certain exit.</summary>
static class Outfits
{
    /// <summary>The set of each slot and the stars that they cost together; null if no outfit leads to that exit.</summary>
    internal static Outfit? FindFor(WardrobeSettings wardrobe, int exit)
    {
        IEnumerable<Outfit> outfits = [new([], 0)];
        foreach (var slot in wardrobe.WardrobeSlotDatas)
            outfits = outfits.SelectMany(outfit => slot.WardrobeSetDatas.Select((set, index) =>
                new Outfit([.. outfit.Sets, index], outfit.Hundredths + WardrobePrice.InHundredths(set.setPrice))));
        return outfits.FirstOrDefault(outfit => Math.Clamp(outfit.Price - 1, 0, wardrobe.TransferDatas.Count - 1) == exit);
    }

    /// <summary>The stars that the garments cost which the rows show now.</summary>
    internal static int PriceOf(WardrobeSettings wardrobe, IEnumerable<WardrobeSkinPartButtons> rows) =>
        rows.Sum(row => WardrobePrice.InHundredths(wardrobe.WardrobeSlotDatas[row.SlotIndex].WardrobeSetDatas[row.CurrentIndex].setPrice))
        / WardrobePrice.HundredthsPerStar;

    internal sealed record Outfit(int[] Sets, int Hundredths)
    {
        internal int Price => Hundredths / WardrobePrice.HundredthsPerStar;
    }
}
