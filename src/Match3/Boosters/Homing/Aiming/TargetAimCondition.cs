namespace Modules.Match3;

/// <summary>A special rule for how homing rockets aim at one kind of object.</summary>
public abstract class TargetAimCondition
{
    public abstract bool IsAppliableTo(BoardObject boardObject);

    /// <summary>Whether the object is worth a rocket now.</summary>
    public abstract bool IsSuitable(BoardObject boardObject, Board board);

    /// <summary>The cell to hit for the object's sake; null when there is none.</summary>
    public virtual Cell? TargetCell(Cell sourceCell, Board board) => sourceCell;
}
