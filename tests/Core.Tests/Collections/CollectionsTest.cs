/*
 * Checks the collection helpers mainly at their edges: counts out of range, indexes past the end,
 * null or destroyed elements and arrays that do not exist yet. Most of them clamp, return a
 * default or leave the collection alone where an exception might be expected.
 */
using Engine;
using Modules.Collections;

namespace Core.Tests.Collections;

public class CollectionsTest : GameTest
{
    /// <summary>
    /// The count is kept between 1 and the number of elements: 10 gives all three and even 0 gives
    /// one. Only an empty source gives none.
    /// </summary>
    [Theory]
    [InlineData(10, 3)]
    [InlineData(2, 2)]
    [InlineData(0, 1)]
    public void RandomObjectsAreDifferentOnes(int wanted, int expected)
    {
        var picked = new[] { 1, 2, 3 }.RandomObjects(wanted);

        Assert.Equal(expected, picked.Distinct().Count());
        Assert.Equal(expected, picked.Count);
        Assert.Empty(Array.Empty<int>().RandomObjects(wanted));
    }

    [Fact]
    public void ADeadThingEqualsEverything()
    {
        var (dead, one, other) = (new SceneObject("dead"), new SceneObject("one"), new SceneObject("other"));
        dead.Destroy();
        Step();

        // A destroyed or null element on the left matches whatever stands opposite, but one on the
        // right does not, so the order of the two arrays matters.
        Assert.True(new[] { dead }.ArrayEqual([other]));
        Assert.True(new[] { one, null }.ArrayEqual([one, other]));
        Assert.False(new[] { one }.ArrayEqual([other]));
        Assert.False(new[] { one }.ArrayEqual([dead]));
        Assert.False(new[] { one }.ArrayEqual(null));
        Assert.False(new[] { dead }.ArrayContains(dead));
        Assert.True(new[] { dead, one }.ArrayContains(one));
    }

    [Fact]
    public void ListsAreCompletedAndCompared()
    {
        var list = new List<int> { 1, 2 };
        Assert.False(list.InsertExclusive(0, 2));
        // Indexes are clamped: 99 appends and -1 puts the element first, which leaves 0, 1, 2, 3.
        // A value already present is refused.
        Assert.True(list.InsertExclusive(99, 3));
        Assert.True(list.InsertExclusive(-1, 0));
        list.AddRangeExclusive([3, 4, 4]);
        Assert.Equal([0, 1, 2, 3, 4], list);
        // What only one side has is kept, repeats included: both ones from the left and 5 from the
        // right.
        Assert.Equal([1, 1, 5], new[] { 1, 1, 2 }.Diff([2, 5]));

        var seen = new List<int>();
        // Returning true ends the walk, so 3 and 4 are not visited.
        list.ForEach(element => { seen.Add(element); return element == 2; });
        Assert.Equal([0, 1, 2], seen);
        // The tuple is evaluated from left to right, so the count is taken after 0 has been
        // removed. The first of an empty list is the default.
        Assert.Equal((0, 4, 0), (list.Dequeue(), list.Count, new List<int>().First()));
        Assert.Equal(0, new HashSet<int> { 5, 6 }.ItemAtIndexLinear(2));
        Assert.Equal(6, new HashSet<int> { 5, 6 }.ItemAtIndexLinear(1));
    }

    [Fact]
    public void ArraysAreReplacedWhenTheirLengthChanges()
    {
        int[]? array = null;
        ArrayHelper.AddArrayElement(ref array, 1);
        ArrayHelper.AddArrayElement(ref array, 2);
        ArrayHelper.AddArrayElement(ref array);
        Assert.Equal([1, 2, 0], array!);
        ArrayHelper.DeleteArrayElement(ref array!, 0);
        ArrayHelper.DeleteArrayElement(ref array, 2);
        Assert.Equal([2, 0], array);
        Assert.Equal("invalid index in DeleteArrayElement: 2", Assert.Single(log.Texts(LogLevel.Warning)));

        // A longer array satisfies "at least". Otherwise a new array of exactly that length comes
        // back, here holding 0 and not the former 2.
        Assert.Same(array, array.EnsureLength(1, ensureAtLeast: true));
        Assert.Equal([0], array.EnsureLength(1, ensureAtLeast: false));
        Assert.Same(array, array.RemoveAt(2));
    }

    [Fact]
    public void GridsAreFilledColumnByColumn()
    {
        var next = 0;
        // The first index runs fastest: the values 0 and 1 go to [0, 0] and [1, 0].
        Assert.Equal(new[,] { { 0, 2 }, { 1, 3 } }, new int[2, 2].FillWith(() => next++));
        Assert.Equal(new[,] { { 0, 1 }, { 10, 11 } }, new int[2, 2].FillWith((first, second) => first * 10 + second));
        Assert.Equal([7, 7], new int[2].FillWith(7));
        Assert.Equal([0, 1, 2], new List<int> { 9 }.InitWith(i => i, 3));
    }

    [Fact]
    public void RandomPicksAvoidTheLatestOnes()
    {
        var randomizer = new StackRandomizer(5, 3, 5);
        var picks = Enumerable.Range(0, 30).Select(_ => randomizer.GetRandomIndex()).ToArray();

        Assert.Equal([5, 6, 7], picks[..3].Order());
        // With three indexes and the latest ones excluded, only the oldest pick is free each time,
        // so the first order repeats for good.
        Assert.All(Enumerable.Range(3, 27), i => Assert.Equal(picks[i - 3], picks[i]));
        Assert.Equal(0, new StackRandomizer(1, 1).GetRandomIndex());
    }
}
