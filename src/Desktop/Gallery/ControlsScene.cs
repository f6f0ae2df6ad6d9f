/*
 * Builds its controls from top to bottom on one canvas, with the handlers as closures over the
 * objects they change. The list comes first because the Add and Remove buttons work on its
 * children. Rows for buttons, hearts and toggles share AddRow, which fits them to their content.
 * The slider drives the row of hearts, and FabricSearch adds the input field and the drop-down.
 */
using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Quenlith.Kit;

namespace Desktop.Gallery;

/// <summary>
/// The standard controls: buttons that fill and empty a scrolling list, a disabled button, a slider, toggles, a toggle group, an input
/// field and a drop-down.
/// </summary>
static class ControlsScene
{
    static readonly string[] covers =
        ["buttonsByTheBay", "nineMinutesToRunway", "snowOnThimbleLane", "thirteenthMannequin", "twoCountesses", "velvetPromise"];

    [GallerySubject("Buttons and lists", "Interface/toggleOn")]
    internal static void Build()
    {
        var canvas = GalleryKit.AddCanvas(GalleryKit.AddCamera());
        var list = AddList(canvas);
        AddButtons(canvas, list);
        AddSlider(canvas);
        AddToggles(canvas);
        FabricSearch.AddTo(canvas);
    }

    static void AddButtons(Canvas canvas, Column list)
    {
        var row = AddRow(canvas, "buttons", 820, 0);
        // The covers are the list's first child, so the count less one is the number of lines.
        // With the six lines of the start this gives 6 % 6 = 0, and the pieces begin again with
        // one star.
        GalleryKit.AddButton(row, ButtonColor.Raspberry, "Add").Clicked += () => AddLine(list, (list.Transform.Children.Count - 1) % 6);
        // Takes the last child, which is the newest line as long as there are lines.
        GalleryKit.AddButton(row, ButtonColor.Cream, "Remove").Clicked += () => list.Transform.Children[^1].Owner.Destroy();
        GalleryKit.AddButton(row, ButtonColor.Green, "Disabled").IsInteractable = false;
    }

    static void AddSlider(Canvas canvas)
    {
        var hearts = AddRow(canvas, "hearts", 680, 0);
        for (var i = 0; i < 7; i++)
            hearts.AddPicture("Interface/heart").Sized(96, 96);
        // The handler is attached before the value is set, so that the step to 3 also hides the
        // last four of the seven hearts.
        var slider = GalleryKit.AddSlider(canvas, 0, 580, 700);
        slider.IsWhole = true;
        slider.SetRange(0, 7);
        slider.Changed += value => ShowHearts(hearts, (int)value);
        slider.Value = 3;
    }

    /// <summary>
    /// Relies on the row having exactly the seven hearts as children, in order; a count of 3 leaves
    /// 0, 1 and 2 active, and 0 hides them all.
    /// </summary>
    static void ShowHearts(Row hearts, int count)
    {
        for (var i = 0; i < 7; i++)
            hearts.Transform.Children[i].Owner.SetActive(i < count);
    }

    /// <summary>
    /// The first two toggles are independent and swap sprites; the other three share a group and
    /// show a star as their mark.
    /// </summary>
    static void AddToggles(Canvas canvas)
    {
        var row = AddRow(canvas, "toggles", 460, 40);
        for (var i = 0; i < 2; i++)
        {
            var toggle = row.AddPicture("Interface/toggleOff").Sized(168, 104).CatchingTouches().Owner.Add<Toggle>();
            toggle.onSprite = Sprite.Named("Interface/toggleOn");
            toggle.offSprite = Sprite.Named("Interface/toggleOff");
            toggle.IsOn = i == 0;
        }

        var group = row.Add<ToggleGroup>();
        for (var i = 0; i < 3; i++)
        {
            var toggle = row.AddPicture("Interface/goalSlot").Sized(120, 120).CatchingTouches().Owner.Add<Toggle>();
            toggle.mark = toggle.AddPicture("Interface/star").Sized(90, 90);
            // Joins the group before the middle one is switched on, so the group knows of that
            // choice.
            toggle.Group = group;
            toggle.IsOn = i == 1;
        }
    }

    /// <summary>
    /// The lines stack in a column that grows with them, which is what gives the view something to
    /// scroll.
    /// </summary>
    static Column AddList(Canvas canvas)
    {
        var frame = canvas.AddFrame("Interface/panel", 1000, 1100).At(0, -370);
        var view = GalleryKit.AddScrollView(frame, -10, 0, 820, 960);
        var column = view.content!.Add<Column>();
        column.FitsHeight = true;
        column.Widths = Sizing.Fill;
        column.Spacing = 20;
        AddCovers(column);
        for (var i = 0; i < 6; i++)
            AddLine(column, i);
        return column;
    }

    /// <summary>
    /// A sideways view within the upright one. Catching touches and a button on each cover let it
    /// be tried whether a drag that starts on a button still scrolls.
    /// </summary>
    static void AddCovers(Column list)
    {
        var view = GalleryKit.AddView(list, 820, 380);
        view.isHorizontal = true;
        view.isVertical = false;
        var row = view.content!.Add<Row>();
        row.FitsWidth = true;
        row.Spacing = 20;
        foreach (var cover in covers)
            row.AddPicture($"Covers/{cover}").Sized(285, 380).CatchingTouches().Owner.Add<Button>();
    }

    /// <summary>
    /// The number, from 0 to 5, picks the piece and also how many there are: 2 gives three hearts.
    /// </summary>
    static void AddLine(Column list, int number)
    {
        string[] pieces = ["star", "clover", "heart", "drop", "flower", "moon"];
        var line = list.AddFrame("Interface/well", 820, 170).CatchingTouches().Owner.Add<Row>();
        line.Alignment = new Vector2(0, 0.5f);
        line.Padding = new Border(30, 0, 30, 0);
        line.Spacing = 20;
        for (var i = 0; i <= number; i++)
            line.AddPicture($"Pieces/{pieces[number]}").Sized(110, 110);
        line.Add<Button>();
    }

    /// <summary>
    /// Fits both directions to the content and anchors nothing else, so a row stays centred at its
    /// height when children come, go or are hidden.
    /// </summary>
    static Row AddRow(Canvas canvas, string name, float y, float spacing)
    {
        var row = canvas.Owner.AddChild(name).Add<Row>();
        row.Get<RectTransform>().AnchoredPosition = new Vector2(0, y);
        row.FitsWidth = true;
        row.FitsHeight = true;
        row.Spacing = spacing;
        row.Alignment = new Vector2(0.5f);
        return row;
    }
}
