using Modules.Match3;
using Modules.Match3.Data;

namespace Quenlith.Tests.Match3;

/// <summary>For what happens from turn to turn: the player plays the spare move of <see cref="DamageTest.Level"/>, which is laid anew.</summary>
public abstract class PassingTurnsTest : DamageTest
{
    static readonly ObjectColor[] spareMove = [ObjectColor.Orange, ObjectColor.Orange, ObjectColor.DarkBlue, ObjectColor.Orange];

    /// <summary>Plays a turn that touches nothing in the picture. The action runs as soon as the swap has been accepted.</summary>
    protected void PassTurn(Action? afterSwipe = null)
    {
        Board.TurnEnded += LaySpareMove;
        Swipe(Board.Width - 1, 0, Direction.Left);
        afterSwipe?.Invoke();
        Settle();
        Board.TurnEnded -= LaySpareMove;
    }

    static void LaySpareMove(bool isFakeTurn)
    {
        foreach (var (index, color) in spareMove.Index())
        {
            var cell = Board[Board.Width - spareMove.Length + index, 0];
            cell.Content?.Destroy();
            Board.ObjectsPool.SpawnOn(cell, new BoardObjectData(ObjectType.Object, color), null, appearAnimation: false);
        }
    }
}
