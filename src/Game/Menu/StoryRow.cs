using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Quenlith.Kit;
using Quenlith.Scenery;

namespace Quenlith;

/// <summary>A row of stories: their covers hang from a washing line, below the name of the category.</summary>
static class StoryRow
{
    const float Width = 1080;
    const float CoverWidth = 480;
    const float CoverHeight = 640;
    const float Gap = 120;

    /// <summary>From the upper edge of the row to the line, and from there to the covers.</summary>
    const float LineTop = 126;
    const float Drop = 30;

    /// <summary>What is seen of the pegs above the line.</summary>
    const float PegRoom = 60;

    internal static UiStoryCategory AddTemplate(Component list, float height)
    {
        var row = list.AddGroup("category").Sized(Width, height);
        var name = row.AddWhiteText("", TextSize.Body).ShrinkToFit(30).Anchored(Anchor.Top).At(0, -46).Sized(530, 60);
        AddLine(row);

        var grid = AddCovers(row, height - LineTop + PegRoom);
        var cell = AddCell(row);
        row.Owner.SetActive(false);
        return row.Owner.Add<UiStoryCategory>(category =>
        {
            category.categoryLabel = name;
            category.gridLayout = grid;
            category.uiStoryCellTemplate = cell;
        });
    }

    /// <summary>A line for one story alone, whose cover is larger.</summary>
    internal static UiStoryCell AddMain(Component list, float height)
    {
        var place = list.AddGroup("main").Sized(Width, height);
        AddLine(place);
        return AddCell(place, 540, 720).Anchored(Anchor.Top).At(0, -LineTop);
    }

    /// <summary>A cell that waits for its story. It hangs by two pegs and swings when the row is moved.</summary>
    static UiStoryCell AddCell(Component parent, float width = CoverWidth, float height = CoverHeight)
    {
        var cell = parent.AddGroup("story").Pivoted(new(0.5f, 1 + Drop / height)).Sized(width, height);
        var tag = cell.AddRaised("Interface/panel", width, 280).Anchored(Anchor.Bottom).At(0, -80);
        var description = tag.AddText("", TextSize.Small).ShrinkToFit(26).At(0, -58).Sized(width - 40, 136);
        cell.AddRaised("Interface/coverFrame", width + 24, height + 24).CatchingTouches();
        AddPeg(cell, -150);
        AddPeg(cell, 150);
        var ribbon = cell.AddFrame("Interface/banner", width + 76, 112).Anchored(Anchor.Bottom).At(0, -26);
        ribbon.AddWhiteText("ui.menu.soon", TextSize.Body).Sized(width, 60).At(0, 1);
        var mark = cell.AddPicture("Interface/lock").Anchored(Anchor.TopRight).At(-20, -50);

        cell.Owner.SetActive(false);
        cell.Owner.Add<Dangling>();
        return cell.Owner.Add<UiStoryCell>(parts =>
        {
            parts.comingSoonObject = ribbon.Owner;
            parts.descriptionLabel = description;
            parts.stateObject = mark.Owner;
            parts.stateImage = mark;
            parts.completeSprite = Sprite.Named("Interface/tick");
        });
    }

    /// <summary>The part that is scrolled from cover to cover. Beside the first and the last one hangs some washing.</summary>
    static Grid AddCovers(Component row, float height)
    {
        const float Side = (Width - CoverWidth) / 2;
        var view = row.AddGroup("covers").Anchored(Anchor.Bottom).Pivoted(Anchor.Bottom).Sized(Width, height);
        var content = view.AddGroup("content").Anchored(Anchor.TopLeft).Pivoted(Anchor.TopLeft).Sized(Width, height);
        view.Owner.Add<ScrollView>(scroll =>
        {
            scroll.content = content;
            scroll.isHorizontal = true;
            scroll.isVertical = false;
            scroll.step = CoverWidth + Gap;
        });
        view.Owner.Add<WashingLine>(line => line.tapSfxPath = Sounds.Switch);
        AddWashing(content, "stockings", 0, 128);
        AddWashing(content, "dollDress", 1, -138);

        var grid = content.Owner.Add<Grid>();
        grid.CellSize = new Vector2(CoverWidth, CoverHeight);
        grid.Spacing = new Vector2(Gap, 0);
        grid.FitsWidth = true;
        grid.Padding = new Border(Side, 0, Side, PegRoom + Drop);
        return grid;
    }

    static void AddWashing(Component content, string picture, float side, float x)
    {
        var washing = content.AddGroup(picture).Anchored(new(side, 1)).At(x, -PegRoom).IgnoringLayout();
        washing.AddPicture($"Scenery/{picture}").At(0, 0);
        washing.AddPicture("Scenery/peg").At(0, -4);
        washing.Owner.Add<Dangling>();
    }

    static void AddPeg(Component cell, float x) => cell.AddPicture("Scenery/peg").Anchored(Anchor.Top).At(x, Drop - 8);

    static void AddLine(Component row)
    {
        row.AddArea("lineShade", new Color(0.71f, 0.38f, 0.5f)).Anchored(Anchor.Top).At(0, -LineTop).Sized(Width, 7);
        row.AddArea("line", new Color(1, 0.83f, 0.87f)).Anchored(Anchor.Top).At(0, -LineTop + 1).Sized(Width, 3);
    }
}
