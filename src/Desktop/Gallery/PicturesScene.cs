/*
 * Loads the sprites, groups them by folder and offers the folders as choices. Opening a folder
 * fills a scrolling grid with one button per picture and shows the first one large; a press in the
 * grid or on an arrow shows another. The sprite in the large image doubles as the current
 * position, so there is no index to keep in step with it.
 */
using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Quenlith.Kit;

namespace Desktop.Gallery;

/// <summary>All pictures of the game, folder by folder; the chosen one large.</summary>
sealed class PicturesScene : Component
{
    static readonly Vector2 previewSize = new(760, 560);

    Image picture = null!;
    Label caption = null!;
    Grid grid = null!;
    List<Sprite> folder = [];

    [GallerySubject("Pictures", "Covers/velvetPromise")]
    internal static void Build() => new SceneObject("Pictures").Add<PicturesScene>();

    protected override void OnCreated()
    {
        var canvas = GalleryKit.AddCanvas(GalleryKit.AddCamera());
        var frame = canvas.AddFrame("Interface/well", 1020, 640).At(0, 610);
        picture = frame.AddPicture("Pieces/star");
        caption = canvas.AddText("", 34).Sized(1000, 60).At(0, 250);
        frame.AddRoundButton(ButtonColor.Cream, "arrowLeft").At(-440, 0).Clicked += () => ShowNext(-1);
        frame.AddRoundButton(ButtonColor.Cream, "arrowRight").At(440, 0).Clicked += () => ShowNext(1);

        var folders = Choices.Add(canvas, 130);
        var panel = canvas.AddRaised("Interface/panel", 1020, 840).At(0, -390).CatchingTouches();
        grid = GalleryKit.AddScrollView(panel, -14, 0, 920, 780).content!.Add<Grid>();
        grid.CellSize = new(172);
        grid.Spacing = new(15);
        grid.Columns = 5;
        grid.FitsHeight = true;

        // Groups by the part before the last slash: "Pieces/star" goes to "Pieces". Every name
        // that passes the filter needs a slash, as the range would throw without one.
        var pictures = Resources.LoadAll<Sprite>("")
            .Where(sprite => !sprite.Name.StartsWith("People/", StringComparison.Ordinal))
            .ToLookup(sprite => sprite.Name[..sprite.Name.LastIndexOf('/')]);
        // Subscribed before the folders are offered, so a choice made during the offer opens its
        // folder.
        folders.Chosen += name => Open([.. pictures[name]]);
        folders.Offer(pictures.Select(pair => pair.Key));
    }

    void Open(List<Sprite> sprites)
    {
        folder = sprites;
        foreach (var old in grid.Transform.Children)
            old.Owner.Destroy();
        foreach (var sprite in folder)
        {
            var cell = grid.AddFrame("Interface/well", 172, 172).CatchingTouches().Owner.Add<Button>();
            cell.Owner.Name = sprite.Name;
            cell.Clicked += () => Show(sprite);
            // Small pictures keep their own size in a cell; larger ones shrink to 140, which
            // leaves a margin inside the 172 of the cell.
            Fit(cell.AddArea("picture", Color.White), sprite, new Vector2(140), maxScale: 1);
        }

        // A folder comes from a group of the lookup, which holds at least one sprite.
        Show(folder[0]);
    }

    /// <summary>
    /// Adding the count keeps the remainder from being negative: in a folder of 5, a step back from
    /// 0 gives (0 - 1 + 5) % 5 = 4, the last picture.
    /// </summary>
    void ShowNext(int step) => Show(folder[(folder.IndexOf(picture.Sprite!) + step + folder.Count) % folder.Count]);

    void Show(Sprite sprite)
    {
        Fit(picture, sprite, previewSize, maxScale: 2);
        // Pixels divided by pixels per unit give the size in units.
        caption.Text = $"{sprite.Name}   {sprite.Size.X / sprite.PixelsPerUnit} x {sprite.Size.Y / sprite.PixelsPerUnit}";
    }

    /// <summary>Scales the image to fit an area, up to a multiple of the sprite's own size.</summary>
    static void Fit(Image image, Sprite sprite, Vector2 area, float maxScale)
    {
        image.Sprite = sprite;
        // Must come before the ratio, which is measured against the sprite's own size and not
        // against that of the picture shown before.
        image.SetNativeSize();
        var ratio = area / image.RectTransform.Size;
        // The smaller ratio keeps the proportions. For 1520 x 560 in 760 x 560 the ratios are 0.5
        // and 1, giving 760 x 280; for 200 x 100 they are 3.8 and 5.6, so the limit of 2 applies
        // and gives 400 x 200.
        image.RectTransform.Size *= MathF.Min(maxScale, MathF.Min(ratio.X, ratio.Y));
    }
}
