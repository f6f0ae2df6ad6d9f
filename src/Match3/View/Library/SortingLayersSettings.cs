using Engine.Drawing;

namespace Modules.Match3;

/// <summary>One of the engine's sorting layers as the visuals library knows it.</summary>
public sealed class SortingLayersSettings
{
    [StringsDropdown(typeof(SortingLayerNames))] public string sortingLayersName = "";
    public int sortingLayerId;

    /// <summary>The layer's rank in the drawing order; 0 for an id that the engine does not define.</summary>
    public int SortingLayerValue => SortingLayers.RankOf(sortingLayerId);

    /// <summary>An entry for each of the engine's layers.</summary>
    public static List<SortingLayersSettings> OfEngine() =>
        [.. SortingLayers.Names.Select(name => new SortingLayersSettings { sortingLayersName = name, sortingLayerId = SortingLayers.IdOf(name) })];
}
