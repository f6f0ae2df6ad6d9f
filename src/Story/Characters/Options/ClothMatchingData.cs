/*
 * Holds the rules by the category of the garment; a copy gets new category records and new
 * whole-category rules, but shares the BodypartClothMatchingData objects with its source.
 */
using Engine;

namespace Modules.Story;

/// <summary>Which garments cannot be worn together.</summary>
public class ClothMatchingData
{
    [Stored] List<CategoryClothMatchingDatas> categoryClothMatchingDatas = [];

    public ClothMatchingData() { }

    public ClothMatchingData(ClothMatchingData other) =>
        categoryClothMatchingDatas.CopyFrom(other.categoryClothMatchingDatas, static entry => new CategoryClothMatchingDatas(entry));

    public List<CategoryClothMatchingDatas> CategoryClothMatchingDatas => categoryClothMatchingDatas;
}
