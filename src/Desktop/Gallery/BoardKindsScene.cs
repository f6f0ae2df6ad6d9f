/*
 * Shows the kinds of board content, such as objects, protections and walls, in pages of rows.
 * OnCreated has Kinds build one Kind per row and cuts them into pages; choosing a page number
 * makes Show replace the cells and captions. A Kind holds its states as delegates, so none is
 * drawn until AddStates gives it a cell.
 */
using System.Numerics;
using System.Text.RegularExpressions;
using Engine;
using Engine.Drawing;
using Modules.Match3;
using Modules.Match3.Blueprints;
using Quenlith.Kit;

namespace Desktop.Gallery;

/// <summary>Everything that can be on a board, a row each: its goal icon, then its look at each health or in each colour.</summary>
sealed class BoardKindsScene : Component
{
    /// <summary>
    /// Nine rows 172 apart run from y 640 down to -736, under the page choices at 850, so the row
    /// count, first row and row height must be changed together.
    /// </summary>
    const int RowsPerPage = 9;
    const float FirstRowY = 640;
    const float RowHeight = 172;
    const float NameX = -420;
    const float IconX = -250;
    const float IconSize = 84;
    const float FirstCellX = -120;
    const float CellsWidth = 700;
    const float CellSpacing = 160;
    const float BigScale = 0.5f;

    Canvas canvas = null!;
    SceneObject? cells;
    SceneObject? captions;

    static IEnumerable<ObjectColor> PieceColors => Enum.GetValues<ObjectColor>().Where(color => color != ObjectColor.None);

    [GallerySubject("Board kinds", "Obstacles/gnome")]
    internal static void Build() => new SceneObject("Board kinds").Add<BoardKindsScene>();

    protected override void OnCreated()
    {
        canvas = GalleryKit.AddCanvas(GalleryKit.AddCamera());
        // The blueprints must be loaded by now. Twenty kinds would make pages of 9, 9 and 2.
        var pages = Kinds(Library.Blueprints!).Chunk(RowsPerPage).ToList();
        var choices = Choices.Add(canvas, 850);
        choices.Chosen += number => Show(pages[int.Parse(number) - 1]);
        choices.Offer(Enumerable.Range(1, pages.Count).Select(number => $"{number}"));
    }

    /// <summary>
    /// Void and RandomColored get no row. Protections are shown by health only, so the coloured
    /// crate has a row of its own.
    /// </summary>
    static IEnumerable<Kind> Kinds(Library library) =>
    [
        .. library.objects.Where(kind => kind.Key is not (ObjectType.Void or ObjectType.RandomColored)).Select(kind =>
            KindOf($"{kind.Key}", kind.Value.Visual, kind.Value.MaxHp, kind.Value[1].HaveColor, kind.Value.IsBigObject ? BigScale : 1)),
        PartsOf("Drawings", Settings.Match3.BigObjectWithPartsSettings, library[ObjectType.DrawingsBox]!),
        PartsOf("Paints", Settings.Match3.BigColorObjectWithPartsSettings, library[ObjectType.PaintsBox]!),
        HiddenToys(Visuals.Library.UnderTileObjectVisualSettings),
        .. library.protections.Select(kind => KindOf($"{kind.Key}", kind.Value.Visual, kind.Value.MaxHp)),
        KindOf("ColouredCrate", library[ProtectionType.Crate]!.Visual, hasColor: true),
        CookieWay(),
        .. library.walls.Select(kind => KindOf($"{kind.Key}Wall", kind.Value.Visual)),
        .. library.teleports.Select(kind => KindOf($"Teleport{kind.Key}", kind.Value.Visual)),
        KindOf("ArtifactExit", library.ArtifactExit!.Visual),
    ];

    static Kind KindOf(string name, VisualSettings visual, int maxHealth = 1, bool hasColor = false, float scale = 1)
    {
        // A coloured kind shows each colour at full health. Others show each health from 1 up, so
        // a maxHealth of 3 gives three cells.
        List<(ObjectColor Color, int Health)> states = hasColor
            ? [.. PieceColors.Select(color => (color, maxHealth))]
            : [.. Enumerable.Range(1, maxHealth).Select(health => (ObjectColor.None, health))];
        // Without a goal icon, the sprite of the first state's colour at health 1 takes its place,
        // so there must be a state.
        return new Kind(name, visual.TargetIcon ?? visual.GetSprite(states[0].Color, 1), states.ConvertAll<Action<SceneObject>>(state => cell =>
            LookSample.AddTo(cell, visual, state.Color, state.Health).Transform.LocalScale = new Vector3(scale)));
    }

    /// <summary>
    /// Draws the first part's skeleton once per piece colour, in its idle animation; the icon comes
    /// from the box.
    /// </summary>
    static Kind PartsOf(string name, BigObjectWithPartsSettings parts, ObjectBlueprint box) => new(name, box.Visual.TargetIcon,
    [
        .. PieceColors.Select<ObjectColor, Action<SceneObject>>(color => cell =>
            LookSample.AddSkeleton(cell.AddChild("Part"), parts.PartsInfo[0].skeletonDataAsset!, color, parts.AnimationsNames[AnimationType.Idle])),
    ]);

    /// <summary>
    /// Toys may share a sprite, which Distinct then shows once.
    /// </summary>
    static Kind HiddenToys(UnderTileObjectVisualSettings visual) =>
        Pictures("HiddenToys", visual.TargetIcon, visual.undertileToys.Values.Select(toy => toy.Sprite).Distinct());

    static Kind CookieWay() =>
        Pictures("CookieWay", null, ((string[])["endRight", "line", "cross", "cornerDownLeft"]).Select(name => Sprite.Named($"Ways/{name}")));

    static Kind Pictures(string name, Sprite? icon, IEnumerable<Sprite> pictures) =>
        new(name, icon, [.. pictures.Select<Sprite, Action<SceneObject>>(picture => cell => AddPicture(cell, picture, Cell.Size))]);

    /// <summary>Adds a picture whose longer side has the given size.</summary>
    static SpriteRenderer AddPicture(SceneObject parent, Sprite picture, float size)
    {
        var sprite = parent.AddChild("Picture").Add<SpriteRenderer>();
        sprite.Sprite = picture;
        sprite.SortingLayerName = SortingLayerNames.Objects;
        // One factor for both sides keeps the shape: a longer side of 168 at 1 pixel per unit and
        // a size of 84 give 0.5.
        sprite.Transform.LocalScale = new Vector3(size * picture.PixelsPerUnit / MathF.Max(picture.Size.X, picture.Size.Y));
        return sprite;
    }

    /// <summary>
    /// Splits where a small letter meets a capital: "HiddenToys" becomes "Hidden Toys".
    /// </summary>
    static string WordsOf(string name) => Regex.Replace(name, "(?<=[a-z])(?=[A-Z])", " ");

    void Show(Kind[] kinds)
    {
        // A page hangs on two roots, the sprites under this scene's object and the texts on the
        // canvas, so both must go before the next page is drawn.
        cells.Destroy();
        captions.Destroy();
        cells = Owner.AddChild("Cells");
        var sheet = canvas.AddGroup("Captions");
        captions = sheet.Owner;

        foreach (var (row, kind) in kinds.Index())
        {
            var y = FirstRowY - row * RowHeight;
            GalleryKit.AddText(sheet, WordsOf(kind.Name), 34).Sized(220, RowHeight).At(NameX, y);
            if (kind.Icon is { } icon)
                AddPicture(cells, icon, IconSize).Transform.LocalPosition = new Vector3(IconX, y, 0);
            AddStates(kind, y);
        }
    }

    void AddStates(Kind kind, float y)
    {
        // Four states keep the full spacing of 160, while seven get 100 each. A cell shrinks once
        // the spacing is less than its size, and the state drawn into it shrinks along.
        var spacing = MathF.Min(CellSpacing, CellsWidth / kind.States.Count);
        foreach (var (column, draw) in kind.States.Index())
        {
            var cell = GalleryKit.AddSprite("Board/cellLight", FirstCellX + column * spacing, y, parent: cells!.Transform);
            cell.Transform.LocalScale = new Vector3(MathF.Min(1, spacing / Cell.Size));
            draw(cell.Owner);
        }
    }

    /// <summary>A row; each state draws itself into a cell.</summary>
    sealed record Kind(string Name, Sprite? Icon, List<Action<SceneObject>> States);
}
