using System.Numerics;
using Engine;
using Engine.Drawing;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop.Painting;

/// <summary>
/// Renders the cameras into a render target for the whole virtual screen, which the window then shows. This lets effects sample what
/// lies beneath them, and makes screenshots independent of the window's shape.
/// </summary>
sealed class Painter : IPainter, IDisposable
{
    /// <summary>The height of a 4K display. A higher window enlarges the picture: larger render targets would crowd out the textures.</summary>
    internal const float MaxDensity = 2160f / Screen.Height;

    readonly GraphicsDevice device;
    readonly RenderTargets targets;
    readonly EffectLibrary effects;
    readonly TextureCache textures;
    readonly RenderTargetPool pool;
    readonly BackdropPainter backdrop;
    readonly Sampling sampling = new();
    readonly DrawList list = new();
    DynamicVertexBuffer? vertices;
    DynamicIndexBuffer? indices;
    RenderTarget2D? screen;

    internal Painter(GraphicsDevice device)
    {
        this.device = device;
        targets = new RenderTargets(device);
        effects = new EffectLibrary(device, Path.Combine(AppContext.BaseDirectory, "Effects"));
        textures = new TextureCache(device, targets, effects);
        pool = new RenderTargetPool(targets);
        backdrop = new BackdropPainter(targets, pool, textures, effects);
        effects.Validate(targets, textures);
    }

    /// <summary>Whether the next frame will be shown. Steps that only catch up with time needn't be drawn.</summary>
    internal bool IsAwaited { get; set; } = true;

    /// <summary>Whether the screen's render target has been drawn since it was last resized.</summary>
    internal bool IsPainted { get; private set; }

    internal int Width => screen?.Width ?? 0;

    internal TextureCache Textures => textures;

    internal RenderTargets Targets => targets;

    /// <summary>Sets the size of the screen's render target, in pixels.</summary>
    internal void Resize(int width, int height)
    {
        if (screen?.Width == width && screen.Height == height)
            return;

        screen?.Dispose();
        pool.Clear();
        screen = targets.New(width, height);
        IsPainted = false;
        Screen.Density = (float)height / Screen.Height;
    }

    public void PaintFrame()
    {
        if (IsAwaited)
            Paint();
    }

    /// <summary>Renders the whole screen.</summary>
    internal void Paint()
    {
        pool.Sweep();
        textures.Sweep();
        textures.UploadPreloads();
        Material.Globals.Set("_Time", (float)(Time.Now % 3600));
        targets.Set(screen);
        device.Clear(Microsoft.Xna.Framework.Color.Black);
        var cameras = Cameras.All;
        for (var i = 0; i < cameras.Count; i++)
            PaintView(cameras[i]);

        targets.Set(screen);
        list.Fill(null);
        Draw();
        targets.Set(null);
        IsPainted = true;
    }

    public void Paint(Camera camera)
    {
        PaintView(camera);
        targets.Set(null);
    }

    public Picture Read(RenderTexture texture)
    {
        using var small = targets.New(texture.Width, texture.Height);
        targets.Fill(small, effects.Plain, new EffectInputs(textures, textures.GetTarget(texture)));
        return Pixels.Read(small);
    }

    public MaterialValues DefaultsOf(string effect) => effects.Get(effect).Defaults;

    internal Texture2D TextureOf(Engine.Drawing.Texture? texture) => textures.Get(texture);

    /// <summary>The whole screen as it was drawn last, in the window's pixels.</summary>
    internal Picture ReadScreen() => Pixels.Read(screen!);

    /// <summary>Draws the screen's render target letterboxed into a window.</summary>
    internal void Show(int width, int height)
    {
        device.Clear(Microsoft.Xna.Framework.Color.Black);
        device.Viewport = new Viewport(Letterbox.In(width, height).Area);
        targets.DrawWhole(effects.Plain, new EffectInputs(textures, screen!));
    }

    /// <summary>What a window of that size shows.</summary>
    internal Picture ReadWindow(int width, int height)
    {
        using var window = targets.New(width, height);
        targets.Set(window);
        Show(width, height);
        targets.Set(null);
        return Pixels.Read(window);
    }

    public void Dispose()
    {
        screen?.Dispose();
        vertices?.Dispose();
        indices?.Dispose();
        pool.Clear();
        textures.Dispose();
        effects.Dispose();
        targets.Dispose();
        sampling.Dispose();
    }

    void PaintView(Camera camera)
    {
        var target = camera.target is null ? screen! : textures.GetTarget(camera.target);
        targets.Set(target);
        if (camera.clearColor is { } color)
            device.Clear(new Microsoft.Xna.Framework.Color(color.r * color.a, color.g * color.a, color.b * color.a, color.a));
        list.Fill(camera);
        Draw();
        foreach (var material in camera.effects)
            Pass(target, material, camera.PictureSize);
    }

    /// <summary>Applies a post-processing effect to a render target.</summary>
    void Pass(RenderTarget2D target, Material material, Vector2 size)
    {
        var copy = pool.Get(target.Width, target.Height);
        targets.Fill(copy, effects.Plain, new EffectInputs(textures, target));
        targets.Fill(target, effects.Get(material), new EffectInputs(textures, copy) { Material = material, PictureSize = size });
    }

    void Draw()
    {
        if (list.Indices.Count == 0)
            return;

        Upload();
        textures.Prepare(list.Calls);
        foreach (var call in list.Calls)
        {
            var effect = effects.Get(call.Material);
            var inputs = new EffectInputs(textures, textures.Get(call.Texture))
            {
                Material = call.Material,
                OwnValues = call.OwnValues,
                PictureSize = call.Texture?.Size ?? Vector2.One,
                PictureId = call.Texture?.Id ?? 0,
            };
            if (effect.NeedsBackdrop)
                inputs = inputs with { Backdrop = backdrop.Paint(inputs.NumberOf("_Size")?.X ?? 12) };

            effect.Apply(list.ViewProjection, inputs);
            device.SamplerStates[0] = call.Texture?.Repeats == true ? sampling.Repeated : sampling.Clamped;
            targets.SetStates(BlendState.AlphaBlend);
            device.SetVertexBuffer(vertices);
            device.Indices = indices;
            if (targets.IsDrawing)
                device.DrawIndexedPrimitives(PrimitiveType.TriangleList, 0, call.FirstIndex, call.IndexCount / 3);
        }
    }

    void Upload()
    {
        var listVertices = list.Vertices;
        var listIndices = list.Indices;
        if (vertices is null || vertices.VertexCount < listVertices.Count)
        {
            vertices?.Dispose();
            vertices = new DynamicVertexBuffer(device, RenderTargets.VertexLayout, listVertices.Array!.Length, BufferUsage.WriteOnly);
        }

        if (indices is null || indices.IndexCount < listIndices.Count)
        {
            indices?.Dispose();
            indices = new DynamicIndexBuffer(device, IndexElementSize.ThirtyTwoBits, listIndices.Array!.Length, BufferUsage.WriteOnly);
        }

        vertices.SetData(listVertices.Array, 0, listVertices.Count, SetDataOptions.Discard);
        indices.SetData(listIndices.Array, 0, listIndices.Count, SetDataOptions.Discard);
    }
}
