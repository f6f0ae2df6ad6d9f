/*
 * Turns the scene into one vertex buffer, one index buffer and a list of draw calls, for a camera
 * or for the overlay. Fill gathers renderers and canvases as entries with numeric keys, sorts
 * them, and then writes the mesh parts of each visual in world space, tinted and clipped.
 * Neighbouring parts share a draw call where texture and material allow. What the properties
 * expose belongs to the latest Fill and is replaced by the next.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine.Interface;

namespace Engine.Drawing;

/// <summary>Everything that one camera sees, sorted and batched for upload. Its buffers are reused.</summary>
public sealed class DrawList
{
    readonly Mesh output = new();
    readonly MeshCutter cutter = new();
    readonly List<DrawCall> calls = [];
    /// <summary>
    /// Parallel to the entries: the key at an index belongs to the component at the same index, so
    /// both arrays must grow and be sorted together. Only the first count slots are in use.
    /// </summary>
    UInt128[] keys = new UInt128[256];
    Component[] entries = new Component[256];
    int count;

    /// <summary>The matrix from world space to clip space (x and y from -1 to 1, z from 0 to 1).</summary>
    public Matrix4x4 ViewProjection { get; private set; }

    /// <summary>The vertices in world space, with premultiplied alpha.</summary>
    public ArraySegment<Vertex> Vertices => output.VertexSegment;

    /// <summary>Three vertex indices per triangle.</summary>
    public ArraySegment<int> Indices => output.IndexSegment;

    /// <summary>
    /// The span looks directly into the list's storage, so it must not be held across another Fill.
    /// </summary>
    public ReadOnlySpan<DrawCall> Calls => CollectionsMarshal.AsSpan(calls);

    /// <summary>Collects what a camera sees; for null, the overlay canvases.</summary>
    public void Fill(Camera? camera)
    {
        Layouts.Settle();
        output.Clear();
        calls.Clear();
        count = 0;
        ViewProjection = camera?.ViewProjection ?? Camera.ScreenProjection;

        if (camera is not null)
            foreach (var renderer in Renderers.All)
                if (camera.Sees(renderer.Owner.Layer) && renderer.Color.a > 0)
                    AddEntry(renderer);
        foreach (var canvas in Canvases.Drawn)
            if (canvas.IsDrawnBy(camera))
                AddEntry(canvas);

        // This sort isn't stable, but each key ends in the component's id, so entries with equal
        // layer, order and z still come out in a fixed sequence, the smaller id first.
        Array.Sort(keys, entries, 0, count);
        for (var i = 0; i < count; i++)
            if (entries[i] is Renderer renderer)
                Draw(renderer, Color.White);
            else
                Draw((Canvas)entries[i]);
        // Releases the references, so that the reused array doesn't keep destroyed components in
        // memory.
        Array.Clear(entries, 0, count);

        // These skip the sorting and land on top of all entries. For a null camera the comparison
        // with true fails, so the overlay gets none.
        foreach (var (source, placement, material) in ImmediateDraws.Requests)
            if (camera?.Sees(source.Owner.Layer) == true)
                Draw(source, Color.White, placement, material, clip: null);
    }

    void AddEntry<T>(T sorted) where T : Component, ISorted
    {
        if (count == keys.Length)
        {
            Array.Resize(ref keys, count * 2);
            Array.Resize(ref entries, count * 2);
        }

        keys[count] = DrawOrder.KeyOf(sorted.SortingLayer, sorted.SortingOrder, sorted.Transform.World.M43, sorted.Id);
        entries[count++] = sorted;
    }

    void Draw(Canvas canvas)
    {
        foreach (var graphic in canvas.DrawnGraphics)
            Draw(graphic, graphic.Shade);
    }

    void Draw(Visual visual, Color shade) => Draw(visual, shade, visual.Placement, visual.Material, ClipRectangles.Around(visual));

    void Draw(Visual visual, Color shade, in Matrix4x4 placement, Material? material, ClipRectangle? clip)
    {
        var color = Unsafe.BitCast<Color, Vector4>(visual.Tint);
        // Clamps the tint's alpha before the shade is applied: a tint alpha of 1.5 under a shade
        // alpha of 0.5 gives 0.5, not 0.75.
        color.W = Math.Clamp(color.W, 0, 1);
        color *= Unsafe.BitCast<Color, Vector4>(shade);
        if (color.W <= 0)
            return;

        var mesh = visual.Shape;
        var parts = mesh.Parts;
        for (var i = 0; i < parts.Count; i++)
        {
            var isLast = i + 1 == parts.Count;
            // A part stores only its start and ends where the next one begins, so parts must be in
            // ascending order. Starts 0 and 4 in a mesh of 10 vertices give 0..4 and 4..10.
            var vertices = mesh.Vertices[parts[i].FirstVertex..(isLast ? mesh.VertexCount : parts[i + 1].FirstVertex)];
            var indices = mesh.Indices[parts[i].FirstIndex..(isLast ? mesh.IndexCount : parts[i + 1].FirstIndex)];
            var start = output.IndexCount;
            var firstVertex = output.VertexCount;
            TransformVertices(vertices, output.Extend(vertices.Length), placement, color, 1 - visual.Glow);
            // The indices count from the start of the mesh, but only this part's vertices were
            // copied. If they begin at 100 in the output and at 4 in the mesh, the offset is 96
            // and index 4 becomes 100.
            output.AddTriangles(indices, firstVertex - parts[i].FirstVertex);
            if (clip is not null)
                cutter.Cut(output, firstVertex, start, clip);
            if (output.IndexCount > start)
                AddDrawCall(visual, material, parts[i].Texture, start);
        }
    }

    /// <summary>Transforms vertices to world space and premultiplies their alpha; glow makes them additive.</summary>
    static void TransformVertices(ReadOnlySpan<Vertex> from, Span<Vertex> to, in Matrix4x4 placement, Vector4 tint, float cover)
    {
        for (var i = 0; i < from.Length; i++)
        {
            ref readonly var source = ref from[i];
            ref var target = ref to[i];
            var color = Unsafe.BitCast<Color, Vector4>(source.color) * tint;
            var alpha = color.W;
            color *= alpha;
            // Replaces the alpha, which the line above has multiplied by itself. At full glow the
            // cover is 0: red 1 with alpha 0.5 is stored as red 0.5 with alpha 0, which adds light
            // without hiding what is behind.
            color.W = alpha * cover;
            target.position = Vector3.Transform(source.position, placement);
            target.color = Unsafe.BitCast<Vector4, Color>(color);
            target.texel = source.texel;
            target.normal = source.normal;
        }
    }

    /// <summary>Batches the newest triangles into the last draw call if possible, or starts a new one.</summary>
    void AddDrawCall(Visual visual, Material? material, Texture? texture, int start)
    {
        var length = output.IndexCount - start;
        // Only the last call is a candidate, because joining an earlier one would change the draw
        // order. Its range ends where the new indices start, so a larger count is enough: first 30
        // and count 12 plus 6 new indices cover 30 to 48.
        if (calls.Count > 0 && calls[^1] is var last && last.CanBatch(material, visual.OwnValues, texture))
            calls[^1] = last with { IndexCount = last.IndexCount + length };
        else
            calls.Add(new DrawCall(material, visual.OwnValues, texture, start, length));
    }
}
