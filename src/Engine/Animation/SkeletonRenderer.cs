using System.Numerics;
using Engine.Drawing;

namespace Engine.Animation;

/// <summary>Draws the skeleton of its sibling animator. Each vertex normal holds its colour zone (x) and its texture page (y).</summary>
public sealed class SkeletonRenderer : Renderer
{
    /// <summary>
    /// The names of the effect's extra texture samplers. Page 0 is the draw call's own texture; further atlases are bound to these as
    /// pages 1, 2 and so on, so that the figure takes one draw call while there are enough of them.
    /// </summary>
    public string[] pageNames = [];

    readonly List<Texture> pages = [];
    SkeletonAnimator? animator;

    /// <summary>Starts loading the textures of the current skin, ahead of the frame that first draws it.</summary>
    public void Preload()
    {
        _ = Shape;
        foreach (var page in pages)
            page.QueuePreload();
    }

    internal void Redraw() => Rebuild();

    protected override void Build(Mesh mesh)
    {
        if ((animator ??= Find<SkeletonAnimator>()) is not { } current)
            return;

        pages.Clear();
        var skeleton = current.Skeleton;
        var slots = skeleton.VisibleSlots(stackalloc int[skeleton.pose.attachments.Length]);
        Reserve(mesh, skeleton, slots);
        foreach (var slot in slots)
            foreach (var attachment in skeleton.AttachmentsOf(slot))
                if (attachment.Sprite is { } sprite)
                    Add(mesh, skeleton, slot, attachment, sprite);

        // Unbind the pages of an earlier skin, which would otherwise stay loaded.
        for (var unused = Math.Max(0, pages.Count - 1); unused < pageNames.Length; unused++)
            Values.Remove(pageNames[unused]);
    }

    static void Reserve(Mesh mesh, Skeleton skeleton, ReadOnlySpan<int> slots)
    {
        const int QuadVertices = 4;
        const int QuadIndices = 6;

        var vertexCount = 0;
        var indexCount = 0;
        foreach (var slot in slots)
            foreach (var attachment in skeleton.AttachmentsOf(slot))
            {
                vertexCount += attachment.Mesh?.VertexCount ?? QuadVertices;
                indexCount += attachment.Mesh?.IndexCount ?? QuadIndices;
            }
        mesh.Reserve(vertexCount, indexCount);
    }

    void Add(Mesh mesh, Skeleton skeleton, int slot, Attachment attachment, Sprite sprite)
    {
        var page = PageOf(sprite.Texture);
        if (page == 0)
            mesh.Use(sprite.Texture);

        var first = mesh.VertexCount;
        if (attachment.Mesh is { } weighted)
            weighted.AddTo(mesh, skeleton, sprite.Texels);
        else
            AddRegion(mesh, sprite, attachment.Placement * skeleton.PlacementOf(skeleton.Data.slotBones[slot]));

        var color = attachment.Color * skeleton.pose.colors[slot];
        foreach (ref var vertex in mesh.Vertices[first..])
        {
            vertex.color = color;
            vertex.normal = new Vector3(attachment.Record.zone, page, 0);
        }
    }

    static void AddRegion(Mesh mesh, Sprite sprite, Matrix3x2 placement)
    {
        var first = mesh.VertexCount;
        var pivot = sprite.Pivot * sprite.Size;
        var quad = new Rect((sprite.Drawn.Min - pivot) / sprite.PixelsPerUnit, (sprite.Drawn.Max - pivot) / sprite.PixelsPerUnit);
        mesh.AddQuad(quad, sprite.Texels, Color.White);
        foreach (ref var vertex in mesh.Vertices[first..])
            vertex.position = new Vector3(Vector2.Transform(new Vector2(vertex.position.X, vertex.position.Y), placement), 0);
    }

    /// <summary>The page of a texture: 0 for the first one, and for those that no sampler is left for.</summary>
    int PageOf(Texture texture)
    {
        var page = pages.IndexOf(texture);
        if (page >= 0 || pages.Count > pageNames.Length)
            return Math.Max(page, 0);

        if (pages.Count > 0)
            Values.Set(pageNames[pages.Count - 1], texture);
        pages.Add(texture);
        return pages.Count - 1;
    }
}
