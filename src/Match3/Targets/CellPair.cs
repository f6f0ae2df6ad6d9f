namespace Modules.Match3;

/// <summary>The aim of a homing booster: the cell that it was chosen to affect, and the cell that it strikes to do so.</summary>
public readonly record struct CellPair(Cell rootCell, Cell targetCell);
