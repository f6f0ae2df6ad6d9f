using Modules.Story;

namespace Story.Tests;

public class NamedDataTest
{
    [Fact]
    public void TheFirstOfSeveralNamesakesCounts()
    {
        List<NamedData> list = [.. new[] { "b", "a", "b", "B" }.Select(name => new NamedData { name = name })];

        Assert.Same(list[0], list.FindElement("b"));
        Assert.Null(list.FindElementUpper("b"));
        Assert.Same(list[2], list.FindElementUpper("B"));
        Assert.Equal((-1, 3), (list.FindElementIndex("c"), list.FindElementIndex("B")));
    }

    [Fact]
    public void SeveralListsAreSeenAsOneAlsoWhenTheyChange()
    {
        List<string> letters = ["a"], numbers = ["1", "2"];
        var all = new ObjectCollection<string>(letters, numbers);
        letters.Add("b");

        Assert.Equal(["a", "b", "1", "2"], all);
        Assert.Equal("1", all.Find(text => char.IsDigit(text[0])));
        Assert.Null(all.Find(text => text == "3"));
    }
}
