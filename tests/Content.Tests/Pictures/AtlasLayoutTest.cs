using Content.Pictures;
using SkiaSharp;

namespace Content.Tests.Pictures;

public class AtlasLayoutTest
{
    [Theory]
    [InlineData(1, 100)]
    [InlineData(200, 150)]
    [InlineData(60, 1100)]
    public void EveryRectangleFindsRoomOfItsOwn(int count, int longest)
    {
        var random = new Random(count);
        var sizes = Enumerable.Range(0, count).Select(_ => new SKSizeI(random.Next(1, longest), random.Next(1, longest))).ToList();

        var pages = AtlasLayout.Arrange(sizes);

        Assert.Equal(Enumerable.Range(0, count), pages.SelectMany(page => page.Positions.Keys).Order());
        foreach (var page in pages)
        {
            var places = page.Positions.Select(place => SKRectI.Create(place.Value, sizes[place.Key])).ToList();
            Assert.All(places, place => Assert.True(new SKRectI(0, 0, page.Width, page.Height).Contains(place)));
            for (var i = 0; i < places.Count; i++)
                for (var j = 0; j < i; j++)
                    Assert.False(places[i].IntersectsWith(places[j]), $"{places[i]} and {places[j]} overlap");
        }
    }
}
