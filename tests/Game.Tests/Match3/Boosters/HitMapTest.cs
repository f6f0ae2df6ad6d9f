using Engine;
using Modules.Match3;

namespace Quenlith.Tests.Match3;

/// <summary>For tests that compare the cells which a booster hits with a picture.</summary>
public abstract class HitMapTest : DamageTest
{
    /// <summary>The cells that a blast itself has reached, in order; the damage beside destroyed pieces and that of matches is left out.</summary>
    protected List<(int X, int Y)> Hits { get; } = [];

    /// <summary>Plays the level and notes the hits that the filter accepts.</summary>
    protected void PlayAndRecord(TextLevel level, Func<DamageInfo, bool> filter, int seed = 1)
    {
        Play(level, seed);
        Hits.Clear();
        Board.DamageManager.DamageApplying += (cell, damage) =>
        {
            if (cell is not null && damage.damageType.HasFlag(DamageType.UsualDestroy) && filter(damage))
                Hits.Add((cell.X, cell.Y));
        };
    }

    protected void AssertNothingIsLeftBehind()
    {
        Assert.Empty(Scenes.FindAll<FxHandler>(withInactive: true));
        Assert.Empty(Scenes.FindAll<BoosterObject>(withInactive: true));
        Assert.Empty(Errors);
    }

    /// <summary>The picture has an x for every cell that was hit; it leaves out the spare move.</summary>
    protected void AssertHits(string expected)
    {
        var rows = TextLevel.ParseRows(expected);
        var actual = rows.Select((row, top) => string.Join(' ', row.Select((_, x) => Hits.Contains((x, rows.Length - 1 - top)) ? 'x' : '.')));
        Assert.Equal(string.Join('\n', rows.Select(row => string.Join(' ', row))), string.Join('\n', actual));
    }
}
