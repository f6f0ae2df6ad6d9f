namespace Modules.Match3.Checks;

/// <summary>The rules that a level must follow; the board relies on them without checking.</summary>
public enum LevelRule
{
    /// <summary>Every record is there, and lists are as long as the board says.</summary>
    Complete,

    /// <summary>Kinds, colours and directions are known, health and counts possible.</summary>
    Known,

    /// <summary>The player has moves, and pieces to match.</summary>
    Moves,

    /// <summary>Each colour has a chance, and enough colours fall for the board to come to rest.</summary>
    Colors,

    /// <summary>A level has goals, and no two that accept the same: only the first would ever be counted.</summary>
    Goals,

    /// <summary>The board can supply what a goal asks for, and nothing keeps it from getting there.</summary>
    Supply,

    /// <summary>Parts lie on the board and fit the screen; those of a scrolling level are apart along one axis.</summary>
    Parts,

    /// <summary>Every stream of gravity has an end, also through teleports.</summary>
    Gravity,

    /// <summary>Edge objects stand on an edge of the board, one on each.</summary>
    Edges,

    /// <summary>Each teleport has one way in and one way out, on the sides where pieces pass.</summary>
    Teleports,

    /// <summary>Each spawner feeds a cell of its own and drops something that can fall, and each part of the board is fed.</summary>
    Spawners,

    /// <summary>Pieces have a colour, and no object stands where it cannot work.</summary>
    Objects,

    /// <summary>Layers lie on what they are made for, one of each kind.</summary>
    Layers,

    /// <summary>Big objects have their block of cells to themselves.</summary>
    BigObjects,

    /// <summary>Generators can make what they hold.</summary>
    Generators,

    /// <summary>Toy rockets have a colour, a direction and a size.</summary>
    ToyRockets,

    /// <summary>Heart ways run straight over the field, each from a cookie of its own to a hamster.</summary>
    HeartWays,

    /// <summary>Hidden things fit their place.</summary>
    HiddenThings,
}
