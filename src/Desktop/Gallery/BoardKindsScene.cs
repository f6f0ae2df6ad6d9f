using System.Numerics;
using System.Text.RegularExpressions;
using Engine;
using Engine.Drawing;
using Modules.Match3;
using Modules.Match3.Blueprints;
using Quenlith.Kit;

namespace Desktop.Gallery;

/// <summary>Every kind of the objects library, a row each: its goal icon, then its look at each health or in each colour.</summary>
sealed class BoardKindsScene : Component
{
    const int RowsPerPage = 9;
    const float FirstRowY = 640;
    const float RowHeight = 172;
    const float NameX = -420;
    const float IconX = -250;
    const float IconSize = 84;
    const float FirstCellX = -120;
    const float CellsWidth = 700;
    const float CellSpacing = 160;

    Canvas canvas = null!;
    SceneObject? cells;
    SceneObject? captions;

    [GallerySubject("Board kinds", "Obstacles/gnome")]
    internal static void Build() => new SceneObject("Board kinds").Add<BoardKindsScene>();

    protected override void OnCreated()
    {
        canvas = GalleryKit.AddCanvas(GalleryKit.AddCamera());
        var pages = Kinds(Library.Blueprints!).Chunk(RowsPerPage).ToList();
        var choices = Choices.Add(canvas, 850);
        choices.Chosen += number => Show(pages[int.Parse(number) - 1]);
        choices.Offer(Enumerable.Range(1, pages.Count).Select(number => $"{number}"));
    }

    static IEnumerable<Kind> Kinds(Library library) =>
    [
        .. library.objects.Where(kind => kind.Key != ObjectType.Void).Select(kind =>
            new Kind($"{kind.Key}", kind.Value.Visual, kind.Value.MaxHp, kind.Value[1].HaveColor, kind.Value.IsBigObject)),
        .. library.protections.Select(kind => new Kind($"{kind.Key}", kind.Value.Visual, kind.Value.MaxHp)),
        .. library.walls.Select(kind => new Kind($"{kind.Key}Wall", kind.Value.Visual)),
    ];

    static string WordsOf(string name) => Regex.Replace(name, "(?<=[a-z])(?=[A-Z])", " ");

    void Show(Kind[] kinds)
    {
        cells.Destroy();
        captions.Destroy();
        cells = Owner.AddChild("Cells");
        var sheet = canvas.AddGroup("Captions");
        captions = sheet.Owner;

        foreach (var (row, kind) in kinds.Index())
        {
            var y = FirstRowY - row * RowHeight;
            GalleryKit.AddText(sheet, WordsOf(kind.Name), 34).Sized(220, RowHeight).At(NameX, y);
            AddIcon(kind, y);
            AddStates(kind, y);
        }
    }

    void AddIcon(Kind kind, float y)
    {
        if ((kind.Look.TargetIcon ?? kind.Look.GetSprite(kind.States[0].Color, 1)) is not { } picture)
            return;

        var icon = cells!.AddChild("Icon").Add<SpriteRenderer>();
        icon.Sprite = picture;
        icon.Transform.LocalPosition = new Vector3(IconX, y, 0);
        icon.Transform.LocalScale = new Vector3(IconSize * picture.PixelsPerUnit / MathF.Max(picture.Size.X, picture.Size.Y));
    }

    void AddStates(Kind kind, float y)
    {
        var states = kind.States;
        var spacing = MathF.Min(CellSpacing, CellsWidth / states.Count);
        foreach (var (column, (color, health)) in states.Index())
        {
            var cell = GalleryKit.AddSprite("Board/cellLight", FirstCellX + column * spacing, y, parent: cells!.Transform);
            cell.Transform.LocalScale = new Vector3(MathF.Min(1, spacing / Cell.Size));
            var sample = LookSample.AddTo(cell.Owner, kind.Look, color, health);
            sample.Transform.LocalScale = new Vector3(kind.IsBig ? 0.5f : 1);
        }
    }

    sealed record Kind(string Name, VisualSettings Look, int MaxHealth = 1, bool HasColor = false, bool IsBig = false)
    {
        public List<(ObjectColor Color, int Health)> States => HasColor
            ? [.. Enum.GetValues<ObjectColor>().Where(color => color != ObjectColor.None).Select(color => (color, MaxHealth))]
            : [.. Enumerable.Range(1, MaxHealth).Select(health => (ObjectColor.None, health))];
    }
}
