using System.Runtime.CompilerServices;
using Engine;
using Modules.Match3;
using Quenlith.Match3;

namespace Quenlith.Tests.Match3;

/// <summary>Levels are left while rockets fly, fuses burn, boosters merge, tools strike and boosters arrive.</summary>
public sealed class LeavingBlastsTest : BoardTest
{
    /// <summary>Frames of a bomb's fuse, after which nothing of the level may still fire.</summary>
    const int FuseFrames = 110;

    static readonly Dictionary<string, Action> blasts = new()
    {
        ["cross"] = () => Swipe(1, 1, Direction.Right),
        ["wide cross"] = () => Swipe(2, 1, Direction.Up),
        ["double bomb"] = () => Swipe(2, 2, Direction.Right),
        ["trowel on a rocket"] = () => Use(InLevelBoosterType.Trowel, 1, 1),
        ["hammer on a bomb"] = () => Use(InLevelBoosterType.Hammer, 3, 2),
        ["rollers"] = () => Use(InLevelBoosterType.Rollers, 4, 3),
        ["start boosters"] = () => DirectLevel.PlaceStartBoosters(DirectLevel.StartBoosters),
        ["finale"] = DirectLevel.StartFinale,
    };

    public static TheoryData<string> Blasts => [.. blasts.Keys];

    [Theory]
    [MemberData(nameof(Blasts))]
    public void NothingOfABlastOutlivesItsLevel(string blast) => LeaveAfter(blast, [1, 20, 40, 130]);

    /// <summary>The long run: <c>Game.Tests.dll -explicit only</c>.</summary>
    [Theory(Explicit = true)]
    [MemberData(nameof(Blasts))]
    public void NorAtAnyOtherMoment(string blast) => LeaveAfter(blast, Enumerable.Range(0, 60).Select(step => 4 * step));

    static void Use(InLevelBoosterType tool, int x, int y)
    {
        DirectLevel.ArmTool(tool);
        TapCell(x, y);
    }

    void LeaveAfter(string blast, IEnumerable<int> frames)
    {
        var boards = frames.Select(count => FireAndLeave(blasts[blast], count)).ToList();

        // The host may remember the last level until the next one starts.
        GC.Collect();
        Assert.DoesNotContain(boards.SkipLast(1), board => board.IsAlive);
        Assert.Empty(Scenes.FindAll<BoosterObject>(withInactive: true));
        Assert.Empty(Errors);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    WeakReference FireAndLeave(Action fire, int frames)
    {
        Play(new TextLevel("""
            S S                   S                 S      S
            ? ?                   ?                 ?      ?
            ? ?                   Bomb/V            Bomb/Y ?
            ? HorizontalCracker/R VerticalCracker/B ?      ?
            ? ?                   ?                 ?      ?
            """).With(level => level.IsEndLevelExplosionAvailable = true));
        var board = new WeakReference(Board);
        fire();
        Step(frames);
        Leave();
        Step(FuseFrames);
        return board;
    }
}
