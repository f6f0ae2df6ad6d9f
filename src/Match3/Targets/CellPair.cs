namespace Modules.Match3;

/// <summary>The aim of a homing booster: the cell that it is chosen for, and the cell that it strikes for that.</summary>
public readonly record struct CellPair(Cell rootCell, Cell targetCell);
