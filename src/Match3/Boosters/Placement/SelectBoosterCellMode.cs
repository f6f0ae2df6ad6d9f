namespace Modules.Match3;

/// <summary>How the cell of a start booster or a bought one is chosen.</summary>
public enum SelectBoosterCellMode : ushort
{
    None = 0,

    /// <summary>Any cell with a plain piece.</summary>
    SimpleRandom = 1,

    /// <summary>Among the cells that the level recommends most.</summary>
    EligiblePriority = 2,
}
