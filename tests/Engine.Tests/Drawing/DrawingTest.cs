/*
 * Gives the drawing tests a camera, a draw list and helpers that build visuals and read the result
 * back. Mark gives each visual a colour made from its Id, and Drawn finds the names again by
 * comparing vertex colours. That works as long as a test leaves colour, alpha and glow alone.
 * Drawn, DrawnArea and DrawnBounds refill the same list, so a test may inspect its vertices right
 * after calling them.
 */
using System.Numerics;
using Engine.Drawing;

namespace Engine.Tests.Drawing;

/// <summary>A camera over the whole screen, and what it draws, told by the names of the objects.</summary>
public abstract class DrawingTest : WitnessTest
{
    /// <summary>
    /// Shared by the sprites so that a difference in texture does not split their draw calls.
    /// </summary>
    protected static readonly Texture atlas = new(256, 256, () => new Picture(256, 256)) { Name = "atlas" };

    protected readonly Camera camera;
    protected readonly DrawList list = new();

    protected DrawingTest()
    {
        camera = new SceneObject("camera").Add<Camera>();
        camera.Transform.LocalPosition = new Vector3(0, 0, -1000);
    }

    /// <summary>A sprite of 100 x 100, told apart by its colour.</summary>
    protected static SpriteRenderer AddSprite(string name, string layer = "Default", int order = 0, float z = 0)
    {
        var sprite = new SceneObject(name).Add<SpriteRenderer>();
        sprite.Sprite = new Sprite(atlas);
        // Sliced, so that the size of 100 counts and not that of the 256 x 256 picture.
        sprite.DrawMode = DrawMode.Sliced;
        sprite.Size = new Vector2(100);
        sprite.SortingLayerName = layer;
        sprite.SortingOrder = order;
        sprite.Transform.LocalPosition = new Vector3(0, 0, z);
        Mark(sprite);
        return sprite;
    }

    protected static Image AddImage(Component parent, string name)
    {
        var image = parent.Owner.AddChild(name).Add<Image>();
        Mark(image);
        return image;
    }

    protected static Canvas AddCanvas(string name, Camera? camera, string layer = "Default", int order = 0)
    {
        var canvas = new SceneObject(name).Add<Canvas>();
        canvas.SortingLayerName = layer;
        canvas.SortingOrder = order;
        canvas.Camera = camera;
        return canvas;
    }

    /// <summary>The names of what is drawn, first to last.</summary>
    protected string Drawn(Camera? by)
    {
        list.Fill(by);
        var names = new List<string>();
        // Follows the indices, as they give the order of drawing. Neighbours of the same name
        // merge, but a name that returns after another one is listed again.
        foreach (var index in list.Indices)
        {
            // The colours must match exactly; a vertex whose colour belongs to no visual makes
            // this line throw.
            var name = Scenes.FindAll<Visual>().Find(visual => visual.Color == list.Vertices[index].color)!.Owner.Name;
            if (names.Count == 0 || names[^1] != name)
                names.Add(name);
        }

        return string.Join(" ", names);
    }

    /// <summary>The size of everything drawn, from the triangles themselves.</summary>
    protected float DrawnArea()
    {
        list.Fill(camera);
        var area = 0f;
        for (var i = 0; i < list.Indices.Count; i += 3)
        {
            var (a, b, c) = (Corner(i), Corner(i + 1), Corner(i + 2));
            var cover = (Vertex(i).color.a + Vertex(i + 1).color.a + Vertex(i + 2).color.a) / 3;
            // Half the cross product of two edges is the triangle's area, without its sign since
            // flipped shapes wind the other way. Weighting by the mean alpha lets soft edges count
            // in part. A solid square of 100 gives 5000 + 5000.
            area += cover * MathF.Abs((b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X)) / 2;
        }

        return area;

        Vertex Vertex(int index) => list.Vertices[list.Indices[index]];

        Vector3 Corner(int index) => Vertex(index).position;
    }

    protected Rect DrawnBounds()
    {
        list.Fill(camera);
        // Rounding to two decimals lets tests compare rectangles exactly. With nothing drawn,
        // Aggregate has no first element and throws.
        return list.Vertices.Select(vertex => new Vector2(MathF.Round(vertex.position.X, 2), MathF.Round(vertex.position.Y, 2)))
            .Select(point => new Rect(point, point)).Aggregate((all, next) => all.Join(next));
    }

    static void Mark(Visual visual) => visual.Color = new Color(visual.Id, 0, 0);
}
