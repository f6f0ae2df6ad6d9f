using Modules.Match3;
using Modules.Match3.Notation;

namespace Quenlith.Tests.Match3;

/// <summary>For tests that strike cells by hand on a board that would otherwise have no move.</summary>
public abstract class DamageTest : BoardTest
{
    const string SpareMove = " # O O D O";
    const string Holes = " # # # # #";

    /// <summary>The picture with a possible move set apart on its right, so that the board is neither shuffled nor lost.</summary>
    protected static TextLevel Level(string picture) => new(Widen(picture, SpareMove, Holes));

    protected static void AssertCells(string expected) => AssertBoard(Widen(expected, " # * * * *", Holes));

    protected static string Describe(int x, int y) => BoardText.Describe(Board[x, y]);

    protected static BoardObject ObjectAt(int x, int y) => Board[x, y].Content!;

    /// <summary>Applies a damage to one cell alone; without one, a new ordinary hit.</summary>
    protected static void Strike(int x, int y, DamageInfo? damage = null, IEntityLocker? locker = null) =>
        Board.DamageManager.ApplyUsualDamage(Board[x, y], damage ?? new DamageInfo(), locker, allowDamageNeighbor: false);

    /// <summary>Strikes a cell as a tool would, and waits for all that follows.</summary>
    protected void StrikeAndSettle(int x, int y, DamageInfo? damage = null)
    {
        Strike(x, y, damage);
        Board.ProcessTurn();
        Settle();
    }

    static string Widen(string picture, string bottomRow, string otherRows) =>
        string.Join(otherRows + '\n', picture.Trim().Split('\n')) + bottomRow;
}
