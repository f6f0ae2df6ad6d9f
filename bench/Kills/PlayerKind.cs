namespace Bench.Kills;

/// <summary>What interests a player.</summary>
enum PlayerKind
{
    /// <summary>Begins with the first story.</summary>
    Beginner,

    /// <summary>Reads and plays later levels, where all tools and boosters are known.</summary>
    Regular,

    /// <summary>Visits the shops between levels.</summary>
    Shopper,
}
