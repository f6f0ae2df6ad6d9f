using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Particles;
using Engine.Text;

namespace Bench.Drawing;

/// <summary>A full board as the game shows it: background, 81 tiles, 81 pieces with shadows, 20 labels and 200 particles.</summary>
static class BoardPicture
{
    const int Size = 9;
    const float Cell = 118;

    static readonly string[] pieces = ["star", "clover", "heart", "drop", "flower", "button", "moon"];

    internal static Camera Build()
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Transform.LocalPosition = new Vector3(0, 0, -1000);

        Add("Backgrounds/menu", null, Vector3.Zero, "Background", 0);
        AddTiles();
        var board = new SceneObject("Board").Transform;
        for (var y = 0; y < Size; y++)
            for (var x = 0; x < Size; x++)
            {
                var piece = new SceneObject("piece", board).Transform;
                piece.LocalPosition = new Vector3((x - Size / 2) * Cell, (y - Size / 2) * Cell, y + x * 0.1f);
                var name = pieces[(x * 3 + y * 5) % pieces.Length];
                Add($"Pieces/{name}Shadow", piece, Vector3.Zero, "Objects", -1);
                Add($"Pieces/{name}", piece, Vector3.Zero, "Objects", 0);
                piece.Owner.Add<Sway>();
            }

        AddLabels(camera);
        AddParticles();
        return camera;
    }

    static void AddTiles()
    {
        var layer = new SceneObject("Tiles").Add<TileLayer>();
        layer.CellSize = Cell;
        layer.Transform.LocalPosition = new Vector3(-Size * Cell / 2, -Size * Cell / 2, 0);
        layer.Resize(Size, Size);
        for (var y = 0; y < Size; y++)
            for (var x = 0; x < Size; x++)
                layer.SetTile(x, y, new Tile(Sprite.Named((x + y) % 2 == 0 ? "Board/cellLight" : "Board/cellDark"), Color.White));
    }

    static void AddParticles()
    {
        var particles = new SceneObject("Particles").Add<ParticleSystem>();
        particles.bursts = [new Burst(0, 200)];
        particles.life = 1000;
        particles.sprites = [Sprite.Named("Particles/dot")];
        particles.speed = (5, 20);
        particles.spin = 90;
        particles.SortingLayerName = "FXObjectsUpper";
    }

    static void AddLabels(Camera camera)
    {
        var canvas = new SceneObject("Labels").Add<Canvas>();
        canvas.SortingLayerName = "UI";
        canvas.Camera = camera;
        var style = new TextStyle { Outline = 0.1f };
        for (var i = 0; i < 20; i++)
        {
            var label = canvas.Owner.AddChild("label").Add<Label>();
            label.Style = style;
            label.RectTransform.AnchoredPosition = new Vector2((i % 5 - 2) * 200, 900 - i / 5 * 60);
            label.Owner.Add<Count>();
        }
    }

    static void Add(string path, Transform? parent, Vector3 position, string layer, int order)
    {
        var sprite = new SceneObject(path, parent).Add<SpriteRenderer>();
        sprite.Sprite = Sprite.Named(path);
        sprite.SortingLayerName = layer;
        sprite.SortingOrder = order;
        sprite.Transform.LocalPosition = position;
    }

    sealed record Tile(Sprite? Sprite, Color Color) : ITile;
}
