using Engine.Drawing;

namespace Modules.Match3;

/// <summary>The parts of a box whose parts have colours.</summary>
public sealed class BigColorObjectWithPartsSettings : BigObjectWithPartsSettings
{
    public new const string AssetName = "Match3/BigColorObjectWithPartsSettings";

    /// <summary>The pictures of parts that are drawn as sprites.</summary>
    public Dictionary<ObjectColor, List<Sprite>> ColorSpritesInfo { get; init; } = [];

    public string ActivityAnimation { get; init; } = "";

    public bool IsKnockOnlySameColor { get; init; }

    /// <summary>Whether parts take random colours when the level names none.</summary>
    public bool IsRandomGeneratePartColor { get; init; }

    /// <summary>The most pieces that one part recolours.</summary>
    public int FinalRecoloringCount { get; init; } = 10;
}
