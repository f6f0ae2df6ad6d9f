namespace Modules.Match3;

/// <summary>The result of offering a hit to the layers of a cell or object.</summary>
public enum ApplyingDamageResultType
{
    None = 0,

    /// <summary>The top layer took it.</summary>
    Applied = 1,

    /// <summary>The top layer refused it, and what lies below is spared.</summary>
    Absorbed = 2,

    /// <summary>There is no layer.</summary>
    NotApplied = 3,
}
