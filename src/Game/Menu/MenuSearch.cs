using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>The search of the menu: a field in the bar, and above the bar a sheet that rises with what was found.</summary>
static class MenuSearch
{
    const float FieldWidth = 440;
    const float FieldHeight = 116;
    const float SheetHeight = 556;
    const float CoverWidth = 258;
    const float CoverHeight = 344;

    /// <summary>Swiftly at first, and then to rest.</summary>
    static readonly AnimationCurve rising = new(new Keyframe(0, 0, 2.4f, 2.4f), new Keyframe(1, 1, 0, 0));

    internal static void Add(Component screen, Component bar, UiStretchElement sheet)
    {
        var content = sheet.contentCanvas;
        var message = content.AddText("ui.search.hint", TextSize.Body).Sized(800, 160).At(0, 40);
        var grid = content.AddGroup("found").At(0, 56).Sized(960, CoverHeight).Owner.Add<Grid>();
        grid.CellSize = new Vector2(CoverWidth, CoverHeight);
        grid.Spacing = new Vector2(64, 60);
        grid.Alignment = new Vector2(0.5f, 1);
        var cell = AddCell(content);

        var button = bar.AddFrame("Interface/well", FieldWidth, FieldHeight).At(-24, 0).CatchingTouches();
        button.Owner.Name = "search";
        AddLine(button, "ui.search.button").Alpha = 0.65f;
        button.AddPicture("Interface/iconSearch").Anchored(Anchor.Left).At(66, 0);

        screen.Owner.Add<SearchView>(search =>
        {
            search.searchButton = button.Owner.Add<Button>();
            search.searchButton.Style!.pressedScale = 0.98f;
            search.searchButtonSfxPath = Sounds.Switch;
            search.searchInputField = AddField(button);
            search.searchStretchElement = sheet;
            search.searchGridLayout = grid;
            search.uiStoryCellTemplate = cell;
            search.messageLabel = message.Get<LocalizedLabel>();
        });
    }

    /// <summary>Lies behind the bar until it rises.</summary>
    internal static UiStretchElement AddSheet(Component screen, float width)
    {
        var room = screen.AddGroup("search").Anchored(Anchor.Bottom).Pivoted(Anchor.Bottom).At(0, 130).Sized(width, SheetHeight);
        var sheet = room.AddRaised("Interface/panel", 0, 0).CatchingTouches();
        (sheet.Rect().AnchorMin, sheet.Rect().AnchorMax) = (Vector2.Zero, Vector2.UnitX);
        var content = sheet.AddGroup("content").Stretched(24).Owner.Add<Canvas>();
        content.Enabled = false;
        content.Owner.Add<ClipRectangle>();
        return sheet.Owner.Add<UiStretchElement>(stretch =>
        {
            stretch.contentCanvas = content;
            stretch.animationCurve = rising;
        });
    }

    /// <summary>Covers the button but for its sign, which turns into a cross.</summary>
    static InputField AddField(Component button)
    {
        var field = button.AddFrame("Interface/well", FieldWidth, FieldHeight).Owner.Add<InputField>();
        field.AddPicture("Interface/iconClose").Anchored(Anchor.Left).At(66, 0);
        field.label = AddLine(field, "");
        return field;
    }

    /// <summary>A line of text behind the sign. It can be longer than its room.</summary>
    static Label AddLine(Component field, string term)
    {
        var room = field.AddArea("line", Color.Clear).At(56, 0).Sized(FieldWidth - 170, FieldHeight - 20).CatchingTouches();
        room.Owner.Add<ClipRectangle>();
        return room.AddText(term, TextSize.Body).Aligned(TextAlignment.Left | TextAlignment.Middle).Stretched();
    }

    static UiStoryCell AddCell(Component parent)
    {
        var cell = parent.AddGroup("story").Sized(CoverWidth, CoverHeight);
        cell.AddGroup("behindTheCover");
        cell.AddRaised("Interface/coverFrame", CoverWidth + 24, CoverHeight + 24).CatchingTouches();
        var ribbon = cell.AddFrame("Interface/banner", CoverWidth + 40, 100).Anchored(Anchor.Bottom).At(0, -24);
        ribbon.AddWhiteText("ui.menu.soon", TextSize.Small).Sized(CoverWidth, 50).At(0, 1);
        cell.Owner.SetActive(false);
        cell.Owner.Add<Button>();
        return cell.Owner.Add<UiStoryCell>(parts => parts.comingSoonObject = ribbon.Owner);
    }
}
