using Engine;
using Quenlith.Match3;

namespace Quenlith.Tests.Match3;

public class RectCombinerTest
{
    [Fact]
    public void ABlockOfSquaresBecomesOneAndUnequalOrDistantOnesStayApart()
    {
        Rect[] loners = [Rect.FromSize(5, 0, 2, 1), Rect.FromSize(5.5f, 1, 1, 1), Rect.FromSize(0, 3, 2, 1)];
        List<Rect> rects = [Square(0, 0), Square(1, 0), Square(0, 1), Square(1, 1), .. loners];

        RectCombiner.CombineWallRects(rects);

        Assert.Equal([.. loners, Rect.FromSize(0, 0, 2, 2)], rects);
    }

    static Rect Square(float x, float y) => Rect.FromSize(x, y, 1, 1);
}
