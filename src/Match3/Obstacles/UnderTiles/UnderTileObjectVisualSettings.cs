using Engine;
using Engine.Drawing;

namespace Modules.Match3;

/// <summary>The look of the toys that lie hidden under tiles.</summary>
public sealed class UnderTileObjectVisualSettings : VisualSettingsBase
{
    const int BlankSize = 2;

    /// <summary>The toys by their size in cells. The first is the fallback for all sizes without an entry.</summary>
    public Dictionary<Vector2Int, UndertileSettings> undertileToys = [];

    public Sprite? TargetIcon { get; init; }

    /// <summary>Must lie behind the layer on which tiles are drawn.</summary>
    public int SortingLayerId { get; init; }

    public int SortingOrder { get; init; }

    /// <summary>Without any toys in the settings, a small blank sprite.</summary>
    public Sprite GetToySprite(Vector2Int size) =>
        (undertileToys.GetValueOrDefault(size) ?? undertileToys.Values.FirstOrDefault())?.Sprite
        ?? new Sprite(new Texture(new Picture(BlankSize, BlankSize)));

    public CurvePlacement GetToyFlyToUiCurve(Vector2Int size) =>
        undertileToys.GetValueOrDefault(size) is { FlyToUiCurve: not CurvePlacement.None } toy ? toy.FlyToUiCurve : CurvePlacement.UndertileFlyToUi;
}
