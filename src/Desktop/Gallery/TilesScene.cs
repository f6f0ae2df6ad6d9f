using Engine;
using Engine.Drawing;

namespace Desktop.Gallery;

/// <summary>A surface of quarter tiles from which cells go and to which they come back, its rim closing around what is left.</summary>
sealed class TilesScene : Component
{
    /// <summary>Seconds from one change to the next.</summary>
    const float Pace = 0.4f;

    static readonly string[] start = ["*******", "***.***", "*******", "*.***.*", "*******", "..***..", "*******", "*******"];

    readonly Random random = new(5);
    readonly char[][] cells = [.. start.Select(row => row.ToCharArray())];
    TileLayer surface = null!;
    float time;

    [GallerySubject("Tiles", "Board/cellLight")]
    internal static void Build()
    {
        GalleryKit.AddCamera();
        new SceneObject("Tiles").Add<TilesScene>();
    }

    protected override void OnCreated() => surface = BoardSurface.Add(start, Transform);

    protected override void OnFrame(float deltaTime)
    {
        time += deltaTime;
        if (time < Pace)
            return;

        time -= Pace;
        var row = cells[random.Next(cells.Length)];
        var column = random.Next(row.Length);
        row[column] = row[column] == '*' ? '.' : '*';
        BoardSurface.Lay(surface, [.. cells.Select(row => new string(row))]);
    }
}
