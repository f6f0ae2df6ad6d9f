using Engine;

namespace Modules.Match3.Tests;

public class ListsPoolTest : Match3Test
{
    [Fact]
    public void ADryPoolDoublesAndUsedListsComeBackEmpty()
    {
        var pool = new ListsPool<int>(capacity: 2, capacityPerList: 4);

        var lists = Enumerable.Range(0, 5).Select(_ => pool.Pop()).ToList();

        Assert.Equal(5, lists.Distinct().Count());
        Assert.Equal(["from 2 to 4.", "from 4 to 8."], log.Texts(LogLevel.Warning).Select(text => text[^12..]));

        lists[0].Add(1);
        pool.Push(lists[0]);
        Assert.Same(lists[0], pool.Pop());
        Assert.Empty(lists[0]);
    }
}
