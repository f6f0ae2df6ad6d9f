using Engine;
using Modules.Singletons;

namespace Quenlith.Match3;

/// <summary>The game's settings for its levels and their download.</summary>
public class TarvoMatch3Settings : ScriptableSingleton<TarvoMatch3Settings>
{
    /// <summary>Below this level, running out of moves counts as a loss at once, before more moves are offered.</summary>
    public int MovesBuyAvailabilityLevel { get; init; } = 6;

    public int HardCurrencyAppearanceLevel { get; init; } = 6;

    public int MaxPrimaryParallelDownloads { get; init; } = 8;

    public int MaxSecondaryParallelDownloads { get; init; } = 2;

    /// <summary>The first interval between two checks for new levels.</summary>
    public int DefaultRedownloadSeconds { get; init; } = 3600;

    /// <summary>How many of the nearest levels of each branch are fetched first.</summary>
    public int PrimaryLevelsPerBranchCount { get; init; } = 2;

    [ResourceBuilder(nameof(TarvoMatch3Settings))]
    internal static TarvoMatch3Settings Build() => new();
}
