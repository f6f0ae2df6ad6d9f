/*
 * Plays one small level for each pair of striker and kind, and compares the results, joined into
 * one text, with the row of the table. ResultOf builds the level with LevelFor, triggers the
 * striker with SetOff, settles the board and writes down what happened. The object under test
 * stands at (Column, Row), and strikers that start on the board stand to its left. A fresh level
 * for each striker keeps one result from touching the next.
 */
using Engine;
using Modules.Match3;
using Modules.Match3.Data;

namespace Quenlith.Tests.Match3;

/// <summary>What each tool, booster, toy rocket and cookie does to each kind of object: what stays of it, and how much its goal counts.</summary>
public sealed class HitsOnKindsTest : DamageTest
{
    const int Column = 3;
    const int Row = 1;
    /// <summary>
    /// No result in the table exceeds 4, so the goal is never used up and 9 minus what is left
    /// gives the count.
    /// </summary>
    const ushort GoalCount = 9;

    /// <summary>
    /// The order here is the order of the results in each row, and the names matter too: those that
    /// parse as an InLevelBoosterType are used as tools.
    /// </summary>
    enum Striker { Trowel, Hammer, Rollers, Rocket, Bomb, ToyRocket, Cookie }

    /// <summary>One result for each <see cref="Striker"/>: the count, then what is left of the object, if anything.</summary>
    [Theory]
    [InlineData("Pillow3", ObjectType.Pillow, "0:Pillow2 1 0:Pillow2 0:Pillow2 0:Pillow 1 1")]
    [InlineData("Gnome", ObjectType.Gnome, "1 1 1 1 1 1 1")]
    [InlineData("Shaving+Ice2", ObjectType.Shaving, "0:Shaving+Ice 1 0:Shaving+Ice 0:Shaving+Ice 0:Shaving 1 1")]
    [InlineData("Lamp", ObjectType.Pillow, "0 0 0 0 0 0 0")]
    [InlineData("Gift", ObjectType.Pillow, "0 0 0 0 0 0 0")]
    [InlineData("Mirror", ObjectType.Mirror, "1 1 1 1 1 1 1")]
    [InlineData("Candle3", ObjectType.Candle, "1 1 1 0:Candle2 0:Candle 1 1")]
    [InlineData("Diamond+Safe", ObjectType.Diamond, "1 1 1 1 1 1 1")]
    [InlineData("Diamond+Safe2", ObjectType.Diamond, "0:Diamond+Safe 1 0:Diamond+Safe 0:Diamond+Safe2 0:Diamond+Safe2 1 1")]
    [InlineData("HiddenMask+Crate2", ObjectType.HiddenMask, "0:HiddenMask+Crate 1 0:HiddenMask+Crate 0:HiddenMask+Crate 1 1 1")]
    [InlineData("Mail/R", ObjectType.Mail, "1 1 1 1 1 1 1")]
    [InlineData("MailBox2", ObjectType.Mail, "0:MailBox2 0:MailBox2 0:MailBox2 0:MailBox2 0:MailBox 0:MailBox2 0:MailBox2")]
    [InlineData("Polaroid", ObjectType.PolaroidPhoto, "1:Polaroid 1:Polaroid 1:Polaroid 1:Polaroid 2:Polaroid 1:Polaroid 0:Polaroid")]
    [InlineData("DrawingsBox", ObjectType.DrawingsBox, "1:DrawingsBox 4 3:DrawingsBox 2:DrawingsBox 4 2:DrawingsBox 0:DrawingsBox")]
    [InlineData("PaintsBox", ObjectType.PaintsBox, "1:PaintsBox 2:PaintsBox 1:PaintsBox 1:PaintsBox 2:PaintsBox 1:PaintsBox 0:PaintsBox")]
    public void EachStrikerWearsAKindDownAndCountsItForItsGoal(string kind, ObjectType goal, string results) =>
        Assert.Equal(results, string.Join(' ', Enum.GetValues<Striker>().Select(striker => ResultOf(striker, kind, goal))));

    static TextLevel LevelFor(Striker striker, string kind, ObjectType goal)
    {
        // Three cells, x = 0 to 2, so the kind always lands on x = 3. The toy rocket also needs a
        // yellow piece to fill it.
        var left = striker switch
        {
            Striker.Rocket => ". . HorizontalCracker/Y",
            Striker.Bomb => ". . Bomb/Y",
            Striker.ToyRocket => "Y . ToyRocket",
            Striker.Cookie => ". . Cookie",
            _ => ". . .",
        };
        // The middle row is y = 1. The Hamster at x = 6 is the end of the cookie's path.
        var level = Level($"""
            # # # . . # #
            {left} {kind} . . Hamster
            # # # # # # #
            """).Goal(goal, GoalCount);

        // The rocket wants one yellow piece and points right, at the kind.
        if (striker == Striker.ToyRocket)
            level.CellAt(Column - 1, Row).Content!.externalData = new ToyRocketData(ObjectColor.Yellow, random: false, 1, 1, Direction.Right);
        // The path runs from the cookie at x = 2 through the kind to x = 6. This goal is added
        // second, so GoalCounts[0] remains the goal of the kind.
        if (striker == Striker.Cookie)
            level.Goal(new HeartsTargetData([new HeartsInfo([new Vector2Int(Column - 1, Row), new Vector2Int(6, Row)])], 1));
        return level;
    }

    static void SetOff(Striker striker)
    {
        // Tools are tapped onto the object itself and return before the turn is processed below.
        if (Enum.TryParse<InLevelBoosterType>($"{striker}", out var tool))
        {
            Session.InLevelBoosterChanged(tool);
            TapCell(Column, Row);
            return;
        }

        // The cookie is hit as if by a bomb. The toy rocket is set off by breaking the yellow
        // piece at x = 0, the others by a plain strike on their own cell.
        if (striker == Striker.Cookie)
            Strike(Column - 1, Row, new DamageInfo { type = ObjectType.Bomb });
        else
            Strike(striker == Striker.ToyRocket ? 0 : Column - 1, Row);
        // Strike is not a player's move, so the turn has to be processed by hand.
        Board.ProcessTurn();
    }

    string ResultOf(Striker striker, string kind, ObjectType goal)
    {
        Play(LevelFor(striker, kind, goal));
        // Read before the hit, because the goal may name another type: a MailBox counts Mail.
        var type = ObjectAt(Column, Row).ObjectType;

        SetOff(striker);
        Settle();

        Assert.Empty(Errors);
        // The type is compared because something else may fill the cell, such as a booster from a
        // Gift.
        var stays = Board[Column, Row].Content?.ObjectType == type;
        // Pillow3 under the Trowel counts 0 and leaves Pillow2, giving "0:Pillow2"; the Hammer
        // removes it and gives "1".
        return $"{GoalCount - GoalCounts[0]}{(stays ? $":{Describe(Column, Row)}" : "")}";
    }
}
