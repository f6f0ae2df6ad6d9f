/*
 * Scrolls by finger, wheel, bar and code and checks where the content comes to rest. The content
 * is 10 x 100 + 9 x 100 = 1900 high, so 1300 can be scrolled; a NormalizedPosition.Y of 1 is the
 * top and 0 the bottom. Gliding and springing back take frames, so tests step before they read.
 * Holding the finger still for some frames before lifting prevents a glide.
 */
using System.Numerics;
using Engine.Interface;
using Engine.Tests.Touch;
using Engine.Touch;
using Engine.Tweens;

namespace Engine.Tests.Interface;

/// <summary>A list of 10 buttons, 200 apart, in a window 600 high.</summary>
public class ScrollViewTest : TouchTest
{
    readonly ScrollView list;

    public ScrollViewTest()
    {
        list = AddView(canvas, 400, 600);
        var column = list.content!.Add<Column>();
        column.FitsHeight = true;
        column.Spacing = 100;
        column.Alignment = new Vector2(0.5f, 1);
        for (var i = 0; i < 10; i++)
            AddButton(column, $"button{i}");
        // Lays the buttons out before a test taps them.
        Step();
    }

    [Fact]
    public void ADragScrollsAndClicksNothing()
    {
        Assert.Equal("button1", Tap(0, 50));
        Press(0, -250);
        MoveTo(0, -200);
        MoveTo(0, 150);
        // The finger goes 400 up, but the content follows by 370; the rest is spent before the
        // drag begins.
        Assert.Equal(370, list.content!.AnchoredPosition.Y, 1);
        Step(30);
        Lift();
        Step(30);
        Assert.Equal("", Notes());
        Assert.Equal(370, list.content.AnchoredPosition.Y, 1);
        // Button2 stood at -150 and is now at 220. Button1 is at 420, above the window's edge at
        // 300, and must not be hit there.
        Assert.Equal("button2", Tap(0, 220));
        Assert.Equal("", Tap(0, 420));
    }

    [Fact]
    public void AFlickGlidesOnUntilAFingerStopsItAndSpringsBackAtTheEnd()
    {
        // Gliding does not depend on the game's time.
        Time.Scale = 0;
        Flick(-100, 0);
        var released = list.NormalizedPosition.Y;
        Step(10);
        var gliding = list.NormalizedPosition.Y;
        Assert.True(gliding < released - 0.01f);
        // This touch stops the glide and is used up by that, so no button is clicked.
        Assert.Equal("", Tap());
        Step(20);
        Assert.Equal(gliding, list.NormalizedPosition.Y, 2);

        list.NormalizedPosition = Vector2.Zero;
        Flick(-100, 100);
        // The content can be pulled past its end and returns by itself once released.
        Assert.True(list.NormalizedPosition.Y < -0.02f);
        Step(90);
        Assert.Equal(0, list.NormalizedPosition.Y, 4);

        void Flick(float from, float to)
        {
            Press(0, from);
            for (var i = 1; i <= 5; i++)
                MoveTo(0, from + (to - from) * i / 5);
            Lift();
        }
    }

    [Fact]
    public void TheWheelTheBarAndTweensScrollToo()
    {
        var bar = AddImage(canvas, "bar", 300, 0, 20, 600).Owner.Add<ScrollBar>();
        bar.view = list;
        bar.knob = AddImage(bar, "knob", 0, 0, 0, 0).RectTransform;
        Input.MoveTo(Point(0, 0));
        Input.Scroll(new Vector2(0, -2));
        Step(60);
        // Two notches of 160 each.
        Assert.Equal(320, list.content!.AnchoredPosition.Y, 1);

        list.ScrollTo(new Vector2(0, 1), 0.1f);
        Step(10);
        Assert.Equal(0, list.content.AnchoredPosition.Y, 1);
        // The knob takes the same share of the bar as the window shows of the content.
        Assert.Equal(600 * 600 / 1900f, bar.knob.Size.Y, 1);

        Press(300, 280);
        MoveTo(300, 200);
        // Far beyond the bar's end, the position stays at the bottom.
        MoveTo(300, -900);
        Lift();
        Assert.Equal(0, list.NormalizedPosition.Y, 4);
        Assert.Equal(0, bar.knob.AnchorMin.Y, 4);
    }

    [Fact]
    public void TheBarLetsGoOfContentThatFitsMeanwhile()
    {
        var bar = AddImage(canvas, "bar", 300, 0, 20, 600).Owner.Add<ScrollBar>();
        bar.view = list;
        bar.knob = AddImage(bar, "knob", 0, 0, 0, 0).RectTransform;
        Step();

        Press(300, 280);
        MoveTo(300, 200);
        // The view outgrows the 1900 of content while the knob is held. Nothing is left to scroll,
        // and dividing by that zero range would give NaN.
        list.Get<RectTransform>().Size = new Vector2(600, 4000);
        MoveTo(340, 250);
        Lift();

        Assert.False(float.IsNaN(list.content!.AnchoredPosition.Y));
    }

    [Fact]
    public void ARowInAListTakesTheDragsToTheSide()
    {
        var row = AddView(list.content!, 400, 200);
        row.isHorizontal = true;
        row.isVertical = false;
        row.Transform.SiblingIndex = 0;
        row.content!.Size = new Vector2(1000, 200);
        Step();

        Drag(-150, 20);
        // The direction of the drag decides who gets it: sideways moves the row and leaves the
        // list alone, upwards the reverse.
        Assert.True(row.NormalizedPosition.X > 0.1f && list.NormalizedPosition.Y == 1);
        var position = row.NormalizedPosition;
        Drag(20, 150);
        Assert.True(row.NormalizedPosition == position && list.NormalizedPosition.Y < 1);

        void Drag(float x, float y)
        {
            Press(0, 200);
            MoveTo(x, 200 + y);
            Step(30);
            Lift();
        }
    }

    /// <summary>Drags by a way to the left, in so many frames, or turns the wheel by so many notches.</summary>
    [Theory]
    [InlineData(-180, 60, 0)]
    [InlineData(-220, 60, 400)]
    [InlineData(-80, 3, 400)]
    [InlineData(80, 3, 0)]
    [InlineData(-390, 60, 400)]
    [InlineData(0, -2, 800)]
    public void AViewWithPlacesToRestStopsAtTheNext(float way, int pace, float end)
    {
        var row = AddView(canvas, 400, 200);
        row.isHorizontal = true;
        row.isVertical = false;
        row.step = 400;
        row.content!.Size = new Vector2(2000, 200);
        Step();

        Press(0, 0);
        // A negative pace means wheel notches: this loop is then skipped and the press and lift
        // move nothing.
        for (var i = 1; i <= pace; i++)
            MoveTo(way * i / pace, 0);
        Lift();
        if (pace < 0)
            Input.Scroll(new Vector2(0, pace));
        Step(120);

        // Places are 400 apart. A slow drag of 180 falls back and one of 220 goes on, while a
        // quick one of 80 is enough for the next. Each notch moves one place, so two reach 800.
        // The content moves left, hence the minus.
        Assert.Equal(-end, row.content.AnchoredPosition.X, 1);
    }

    [Fact]
    public void WhatGrowsOrShrinksStaysInside()
    {
        list.NormalizedPosition = Vector2.Zero;
        for (var i = 0; i < 5; i++)
            list.content!.Transform.Children[i].Owner.SetActive(false);
        Step();
        // Five buttons are left, 900 high, and the view must still be at their end.
        Assert.Equal(0, list.NormalizedPosition.Y, 4);
        for (var i = 5; i < 9; i++)
            list.content!.Transform.Children[i].Owner.SetActive(false);
        Step();
        // A single button fits the window, so the content sits at the top and a drag cannot move
        // it.
        Assert.Equal(0, list.content!.AnchoredPosition.Y, 4);
        Press();
        MoveTo(0, 200);
        Assert.Equal(0, list.content.AnchoredPosition.Y, 4);
    }

    static ScrollView AddView(Component parent, float width, float height)
    {
        var view = parent.Owner.AddChild("view").Add<ScrollView>();
        view.Get<RectTransform>().Size = new Vector2(width, height);
        view.content = view.Owner.AddChild("content").Add<RectTransform>();
        // Anchors and pivot are at the upper left, so AnchoredPosition is zero at the start, y
        // grows while scrolling down and x falls while scrolling right.
        view.content.AnchorMin = Vector2.UnitY;
        view.content.AnchorMax = Vector2.UnitY;
        view.content.Pivot = Vector2.UnitY;
        view.content.Size = new Vector2(width, height);
        return view;
    }
}
