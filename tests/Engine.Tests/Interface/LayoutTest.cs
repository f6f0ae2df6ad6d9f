/*
 * Checks rows, columns and grids by the places and sizes they give their children. Most tests read
 * a size directly after a change, without a step, because reading has to bring the layout up to
 * date. Places turns the result into text counted from the upper left, and Prose stands in for
 * text whose height depends on its width. Handlers of SizeChanged write into the notes to show
 * when a size is told.
 */
using System.Numerics;
using Engine.Interface;

namespace Engine.Tests.Interface;

public class LayoutTest : WitnessTest
{
    /// <summary>Boxes of 10 x 20, 30 x 10 and 20 x 40, which would like to be 0, 10 and 0 wide, in a room of 200 x 100.</summary>
    [Theory]
    [InlineData("row", 0, 1, Sizing.Own, Sizing.Own, "0,0 10x20 | 15,0 30x10 | 50,0 20x40")]
    [InlineData("row", 0.5, 0.5, Sizing.Own, Sizing.Own, "65,40 10x20 | 80,45 30x10 | 115,30 20x40")]
    [InlineData("row", 1, 0, Sizing.Own, Sizing.Fill, "130,0 10x100 | 145,0 30x100 | 180,0 20x100")]
    [InlineData("row", 0, 1, Sizing.Fill, Sizing.Own, "0,0 60x20 | 65,0 70x10 | 140,0 60x40")]
    [InlineData("row", 0, 1, Sizing.Preferred, Sizing.Own, "0,0 0x20 | 5,0 190x10 | 200,0 0x40")]
    [InlineData("column", 0, 1, Sizing.Own, Sizing.Own, "0,0 10x20 | 0,25 30x10 | 0,40 20x40")]
    [InlineData("column", 1, 0, Sizing.Own, Sizing.Own, "190,20 10x20 | 170,45 30x10 | 180,60 20x40")]
    [InlineData("column", 0, 1, Sizing.Fill, Sizing.Fill, "0,0 200x30 | 0,35 200x30 | 0,70 200x30")]
    [InlineData("grid", 0, 1, Sizing.Own, Sizing.Own, "0,0 90x30 | 95,0 90x30 | 0,35 90x30")]
    [InlineData("grid", 0.5, 0.5, Sizing.Own, Sizing.Own, "7.5,17.5 90x30 | 102.5,17.5 90x30 | 7.5,52.5 90x30")]
    public void PlacesItsChildren(string kind, double x, double y, Sizing widths, Sizing heights, string places)
    {
        // With gaps of 5 the boxes take 10 + 30 + 20 + 10 = 70 of 200, so a centred row begins at
        // 65. Fill adds equal shares to the preferred widths: 190 - 10 leaves 180, giving 60, 70
        // and 60. Preferred gives all 180 to the one flexible box, which becomes 190 wide.
        var room = AddRect(null, 200, 100);
        Layout layout = kind switch { "row" => room.Add<Row>(), "column" => room.Add<Column>(), _ => room.Add<Grid>() };
        // An x of 0 is left and a y of 1 is the top, whereas the expected places count downwards.
        layout.Alignment = new Vector2((float)x, (float)y);
        if (layout is LineLayout line)
        {
            line.Spacing = 5;
            line.Widths = widths;
            line.Heights = heights;
        }
        if (layout is Grid grid)
        {
            // Two cells need 185 of 200 and a third would not fit, so it wraps. Centring moves the
            // block as a whole, by (200 - 185) / 2 = 7.5, and the lone last cell stays at its left
            // edge.
            grid.Spacing = new Vector2(5);
            grid.CellSize = new Vector2(90, 30);
        }

        AddRect(room, 10, 20);
        var second = AddRect(room, 30, 10).Add<LayoutItem>();
        second.PreferredWidth = 10;
        second.FlexibleWidth = 1;
        AddRect(room, 20, 40);
        Assert.Equal(places, Places(room));
    }

    [Fact]
    public void EveryChangeIsSeenByWhoeverReadsNext()
    {
        var list = AddRect(null, 100, 0);
        var column = list.Add<Column>();
        column.FitsHeight = true;
        // The second number is the space below and the fourth the space above: 3 + 10 + 20 + 7 =
        // 40.
        column.Padding = new(0, 7, 0, 3);
        var first = AddRect(list, 50, 10);
        var second = AddRect(list, 50, 20);
        Assert.Equal(40, list.Size.Y);

        first.Size = new Vector2(50, 30);
        Assert.Equal("0,3 50x30 | 0,33 50x20", Places(list));
        second.Transform.SiblingIndex = 0;
        Assert.Equal("0,3 50x20 | 0,23 50x30", Places(list));
        // Switched off, the box takes no room: 3 + 30 + 7 = 40.
        second.Owner.SetActive(false);
        Assert.Equal((40, "0,3 50x30"), (list.Size.Y, Places(list)));
        second.Owner.SetActive(true);
        // A destroyed child stops counting at once, although no step has run.
        first.Owner.Destroy();
        Assert.Equal(30, list.Size.Y);

        var third = AddRect(list, 50, 5);
        // A free item is left out of the sum until it is no longer free.
        third.Add<LayoutItem>().IsFree = true;
        Assert.Equal(30, list.Size.Y);
        third.Get<LayoutItem>().IsFree = false;
        Assert.Equal(35, list.Size.Y);
        third.Transform.SetParent(null);
        Assert.Equal(30, list.Size.Y);
    }

    [Fact]
    public void TextMakesRoomForItselfThroughAllLayoutsAroundIt()
    {
        var page = AddRect(null, 100, 0);
        var pageColumn = page.Add<Column>();
        pageColumn.FitsHeight = true;
        pageColumn.Widths = Sizing.Fill;
        pageColumn.Heights = Sizing.Preferred;
        var line = AddRect(page, 1, 1).Add<Row>();
        line.Widths = Sizing.Preferred;
        line.Heights = Sizing.Preferred;
        line.Padding = new(5, 5, 5, 5);
        var icon = AddRect(line, 1, 1).Add<LayoutItem>();
        icon.PreferredWidth = 40;
        icon.PreferredHeight = 20;
        var prose = AddRect(line, 1, 1).Add<Prose>();
        prose.Area = 300;
        // The line has 100 - 10 = 90 inside. The icon takes 40 and the prose the 300 / 10 = 30 it
        // prefers, at which it is 10 high. The icon's 20 and the padding make the page 30.
        Assert.Equal("5,5 40x20 | 45,5 30x10", Places(line.Get<RectTransform>()));
        Assert.Equal(30, page.Size.Y);

        // Now the prose would like 200, so both must share the 90. Its height follows from the
        // width it gets, hence widths have to be settled before heights, up through both layouts.
        prose.Area = 2000;
        Assert.Equal(page.Size.Y, 10 + prose.Get<RectTransform>().Size.Y);
        Assert.Equal(90, icon.Get<RectTransform>().Size.X + prose.Get<RectTransform>().Size.X, 2);
    }

    [Fact]
    public void ASizeIsToldOnceItHasReallyChanged()
    {
        var panel = AddRect(null, 100, 100);
        var inner = AddRect(panel, 0, 0);
        inner.Stretch();
        panel.SizeChanged += () => notes.Add("panel");
        inner.SizeChanged += () => notes.Add($"inner {inner.Size.X}");
        // Setting the same size from within the handler must not tell it again.
        inner.SizeChanged += () => inner.Size = inner.Size;

        // Neither moving nor setting an equal size counts as a change.
        panel.AnchoredPosition = new Vector2(9, 9);
        panel.Size = new Vector2(100, 100);
        Assert.Equal("", Notes());
        panel.Size = new Vector2(200, 100);
        Assert.Equal("panel inner 200", Notes());

        var column = panel.Add<Column>();
        column.Widths = Sizing.Fill;
        column.Padding = new(10, 0, 0, 0);
        // Nobody reads the size here, so it is the step that arranges and tells: 200 - 10 = 190.
        Step();
        Assert.Equal("inner 190", Notes());
    }

    [Fact]
    public void SizesThatNeverComeToRestAndTextsThatCannotBeMeasuredAreToldAndTheRestGoesOn()
    {
        var restless = AddRect(null, 100, 100);
        // The handler changes the size whenever it is told of a change, so this would go on
        // forever. It has to be broken off with one log entry, and later changes must be told as
        // usual.
        restless.SizeChanged += Grow;
        restless.Size = Vector2.One;
        Assert.Single(log.Entries);
        restless.SizeChanged -= Grow;
        restless.SizeChanged += () => notes.Add("told again");
        restless.Size = Vector2.One;
        Assert.Equal("told again", Notes());

        var column = AddRect(null, 100, 100).Add<Column>();
        column.Heights = Sizing.Preferred;
        // Measuring NaN throws inside the layout. Reading the column's size must still return,
        // with a second log entry.
        AddRect(column, 1, 1).Add<Prose>().Area = float.NaN;
        Assert.Equal(100, column.Get<RectTransform>().Size.Y);
        Assert.Equal(2, log.Entries.Count);
        // A new area has it measured again: 50 / 1 = 50 high.
        column.Transform.Children[0].Owner.Get<Prose>().Area = 50;
        Assert.Equal("0,0 1x50", Places(column.Get<RectTransform>()));

        void Grow() => restless.Size += Vector2.One;
    }

    [Fact]
    public void ACopyOfASleepingTemplateIsLaidOut()
    {
        Resources.Register("list", () =>
        {
            var list = AddRect(null, 100, 0);
            list.Add<Column>().FitsHeight = true;
            AddRect(list, 50, 10);
            AddRect(list, 50, 20);
            return list.Owner;
        });
        var copy = Resources.Load<SceneObject>("list")!.Instantiate().Get<RectTransform>();
        Assert.Equal((30, "0,0 50x10 | 0,10 50x20"), (copy.Size.Y, Places(copy)));
        // The copy's column must answer to its own children, also to one added later: 30 + 5.
        AddRect(copy, 50, 5);
        Assert.Equal(35, copy.Size.Y);
    }

    [Fact]
    public void ArrangingLeavesNothingToCollect()
    {
        var list = AddRect(null, 100, 0);
        var column = list.Add<Column>();
        column.FitsHeight = true;
        column.Widths = Sizing.Fill;
        for (var i = 0; i < 100; i++)
            AddRect(list, 50, 10).Add<Row>().Widths = Sizing.Fill;
        var item = list.Transform.Children[50].Owner.Get<RectTransform>();
        // A first round warms up. Heights run from 1 to 100, so the next round again begins with a
        // real change and every frame has something to arrange.
        Resize(100);

        Assert.Equal(0, Allocated(() => Resize(100)));
        // 99 rows of 10 and the last height of 100.
        Assert.Equal(1000 + 90, list.Size.Y);

        void Resize(int times)
        {
            for (var i = 1; i <= times; i++)
            {
                item.Size = new Vector2(50, i);
                Step();
            }
        }
    }

    static RectTransform AddRect(Component? parent, float width, float height)
    {
        var rect = new SceneObject("box", parent?.Transform).Add<RectTransform>();
        rect.Size = new Vector2(width, height);
        return rect;
    }

    /// <summary>Where the children stand, counted from the upper left, and how large they are.</summary>
    static string Places(RectTransform parent) => string.Join(" | ", parent.Transform.Children
        .Select(child => child.Owner.Get<RectTransform>()).Where(child => child.Owner.IsActiveSelf).Select(child =>
        {
            // Positions belong to the pivot and y points up. With pivots in the middle, a 10 x 20
            // box at (-95, 40) in a room of 200 x 100 has left -95 - 5 + 100 = 0 and top 50 - 40 -
            // 10 = 0.
            var (position, size) = (child.Transform.LocalPosition, child.Size);
            var (left, top) = (position.X + child.Min.X - parent.Min.X, parent.Max.Y - position.Y - child.Max.Y);
            return $"{MathF.Round(left, 2)},{MathF.Round(top, 2)} {MathF.Round(size.X, 2)}x{MathF.Round(size.Y, 2)}";
        }));

    /// <summary>Takes the same area at any width, as text does, at least 10 high.</summary>
    sealed class Prose : Component, IMeasured
    {
        float area;

        public float Area
        {
            set
            {
                area = value;
                // The layouts cannot notice a change of this field, so they have to be told.
                Layouts.Remeasure(Transform);
            }
        }

        public float PreferredWidth => area / 10;

        /// <summary>
        /// NaN is the test's way to make measuring fail.
        /// </summary>
        public float PreferredHeightAt(float width) =>
            float.IsNaN(area) ? throw new InvalidOperationException("thrown on purpose") : MathF.Max(10, area / width);
    }
}
