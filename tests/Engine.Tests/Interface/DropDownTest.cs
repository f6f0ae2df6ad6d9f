/*
 * Builds a drop-down by hand, with caption, list, scroll view and a template line, and places a
 * button where the open list will cover it. The tests open it by a tap and tell from the notes who
 * got the next one: a number comes from the choice, "button" from the button below.
 */
using System.Numerics;
using Engine.Interface;
using Engine.Tests.Touch;
using Engine.Text;

namespace Engine.Tests.Interface;

/// <summary>A choice of fabrics, whose list opens over a button.</summary>
public class DropDownTest : TouchTest
{
    readonly DropDown choice;

    public DropDownTest()
    {
        Font.Standard = GlyphMaker.FallbackFont();
        choice = AddImage(canvas, "choice").Owner.Add<DropDown>();
        AddButton(canvas, "button", 0, -150);
        choice.caption = choice.Owner.AddChild("caption").Add<Label>();
        // The caption and the labels let touches through to what lies behind them, so that the
        // drop-down and its lines can be tapped.
        choice.caption.catchesTouches = false;

        var list = choice.Owner.AddChild("list");
        list.SetActive(false);
        choice.list = list.Add<DropDownList>();
        var rect = list.Get<RectTransform>();
        // Held at its upper edge, 50 below the middle of the choice, the list changes its height
        // downwards.
        rect.Pivot = new Vector2(0.5f, 1);
        rect.Size = new Vector2(200, 300);
        rect.AnchoredPosition = new Vector2(0, -50);
        var view = choice.list.view = list.AddChild("view").Add<ScrollView>();
        view.Get<RectTransform>().Stretch();
        view.content = view.Owner.AddChild("content").Add<RectTransform>();
        view.content.AnchorMin = Vector2.UnitY;
        view.content.AnchorMax = Vector2.One;
        view.content.Pivot = new Vector2(0.5f, 1);
        view.content.SizeDelta = Vector2.Zero;
        view.content.Add<Column>().FitsHeight = true;
        choice.list.line = AddImage(view.content, "line").Owner.Add<Toggle>();
        choice.list.line.Owner.AddChild("label").Add<Label>().catchesTouches = false;
        // The line is a pattern for the options and stays switched off itself.
        choice.list.line.Owner.SetActive(false);

        choice.Changed += number => notes.Add($"{number}");
        choice.SetOptions(["silk", "linen", "velvet", "tulle", "wool"]);
    }

    [Fact]
    public void OpensOverEverythingAndTakesTheChosenLine()
    {
        Assert.Equal("silk", choice.caption!.Text);
        Tap();
        // Lines are 100 high and begin at -50, so -200 hits the second, number 1. Once the list is
        // closed, the same area belongs to the button again.
        Assert.Equal("1", Tap(0, -200));
        Assert.Equal(("linen", 1), (choice.caption.Text, choice.Value));
        Assert.Equal("button", Tap(0, -150));
    }

    [Fact]
    public void ATouchBesideTheListOnlyClosesIt()
    {
        Tap();
        // The touch that closes the list is used up: it chooses nothing.
        Assert.Equal("", Tap(300, -150));
        Assert.False(choice.list!.IsActive);
        Assert.Equal("button", Tap(0, -150));
    }

    [Fact]
    public void IsAsHighAsItsOptionsNeedAndBeginsAtTheChosenOne()
    {
        // Five options end at number 4, so 9 is cut to that. They would need 500, more than the
        // list's 300, so it keeps its height and opens scrolled to the bottom, where the last one
        // is.
        choice.Value = 9;
        Assert.Equal("4", Notes());
        Tap();
        Step();
        Assert.Equal((300, 0f), (choice.list!.Get<RectTransform>().Size.Y, choice.list.view!.NormalizedPosition.Y));

        // While open, the list shrinks to one line. The choice moves to the option that is left
        // without telling Changed.
        choice.SetOptions(["wool"]);
        Assert.Equal(100, choice.list.Get<RectTransform>().Size.Y);
        Assert.Equal(("wool", ""), (choice.caption!.Text, Notes()));
    }
}
