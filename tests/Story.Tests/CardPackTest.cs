using Engine;
using Engine.Drawing;
using Engine.Text;
using Modules.Story;

namespace Story.Tests;

public sealed class CardPackTest : GameTest
{
    [Fact]
    public void TheTopCardSwingsInAndThenTheLineDropsIntoPlace()
    {
        var pack = BuildPack(cards: 2);
        var line = pack.lineImage = pack.Owner.AddChild("line").Add<Image>();
        var top = pack.CardObjects[1];

        pack.Show();
        Pass(0.15f);
        Assert.Equal([1, 0], pack.CardObjects.Select(card => card.cardImage.Alpha));
        Assert.Equal(30, top.cardImage.Transform.LocalAngle, 0.01f);
        Assert.Equal(10, line.Transform.LocalPosition.Y, 0.01f);

        Pass(0.3f);
        Assert.InRange(top.headerLabel.Alpha, 0.5f, 0.99f);
        Assert.Equal(0, line.Alpha);

        Pass(0.3f);
        Assert.Equal(0, top.cardImage.Transform.LocalAngle, 0.01f);
        Assert.Equal(0, line.Transform.LocalPosition.Y, 0.01f);
        Assert.Equal(1, line.Alpha);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void AllCardsButTheTopOneFadeInTogether(int cards)
    {
        var pack = BuildPack(cards);
        pack.ShowFade();
        Pass(0.3f);

        Assert.All(pack.CardObjects.SkipLast(1), card => Assert.Equal(0.5f, card.cardImage.Alpha, 0.05f));
        Assert.Equal(1, pack.CardObjects[^1].cardImage.Alpha);
    }

    static CardPack BuildPack(int cards)
    {
        var pack = new SceneObject("pack").Add<CardPack>();
        for (var i = 0; i < cards; i++)
        {
            var card = pack.Owner.AddChild("card").Add<CardObject>();
            card.cardImage = card.Add<Image>();
            card.headerLabel = card.Owner.AddChild("header").Add<Label>();
            card.descriptionLabel = card.Owner.AddChild("description").Add<Label>();
            pack.CardObjects.Add(card);
        }

        return pack;
    }
}
