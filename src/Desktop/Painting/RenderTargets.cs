using System.Numerics;
using System.Runtime.InteropServices;
using Engine.Drawing;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop.Painting;

/// <summary>Creates render targets, tracks the current one, and draws full-screen passes.</summary>
sealed class RenderTargets : IDisposable
{
    internal static readonly VertexDeclaration VertexLayout = new(Marshal.SizeOf<Vertex>(),
        new VertexElement(0, VertexElementFormat.Vector3, VertexElementUsage.Position, 0),
        new VertexElement(12, VertexElementFormat.Vector4, VertexElementUsage.Color, 0),
        new VertexElement(28, VertexElementFormat.Vector2, VertexElementUsage.TextureCoordinate, 0),
        new VertexElement(36, VertexElementFormat.Vector3, VertexElementUsage.Normal, 0));

    readonly GraphicsDevice device;
    readonly VertexBuffer fullScreenQuad;

    internal RenderTargets(GraphicsDevice device)
    {
        this.device = device;
        device.SamplerStates[1] = SamplerState.LinearClamp;
        fullScreenQuad = new VertexBuffer(device, VertexLayout, 4, BufferUsage.WriteOnly);
        fullScreenQuad.SetData<Vertex>(
        [
            new(new Vector3(-1, -1, 0), new Vector2(0, 1), Engine.Color.White),
            new(new Vector3(-1, 1, 0), new Vector2(0, 0), Engine.Color.White),
            new(new Vector3(1, -1, 0), new Vector2(1, 1), Engine.Color.White),
            new(new Vector3(1, 1, 0), new Vector2(1, 0), Engine.Color.White),
        ]);
    }

    /// <summary>The current render target; null for the window.</summary>
    internal RenderTarget2D? Current { get; private set; }

    /// <summary>When false, a frame loads all that it needs but draws nothing: memory can be measured quickly without a graphics card.</summary>
    internal bool IsDrawing { get; set; } = true;

    /// <summary>The memory of all targets that have been made and not yet disposed.</summary>
    internal long Bytes { get; private set; }

    /// <summary>Raised before a target of so many bytes is made.</summary>
    internal event Action<long>? Allocating;

    internal RenderTarget2D New(int width, int height)
    {
        var bytes = 4L * width * height;
        Allocating?.Invoke(bytes);
        var target = new RenderTarget2D(device, width, height, false, SurfaceFormat.Color, DepthFormat.None, 0, RenderTargetUsage.PreserveContents);
        Bytes += bytes;
        target.Disposing += (_, _) => Bytes -= bytes;
        return target;
    }

    /// <summary>Sets the current render target; null for the window.</summary>
    internal void Set(RenderTarget2D? target)
    {
        Current = target;
        device.SetRenderTarget(target);
    }

    /// <summary>Draws a full-screen pass into a target, then restores the current one.</summary>
    internal void Fill(RenderTarget2D target, PaintEffect effect, in EffectInputs inputs)
    {
        device.SetRenderTarget(target);
        DrawWhole(effect, inputs);
        device.SetRenderTarget(Current);
    }

    /// <summary>Draws a quad over the whole viewport.</summary>
    internal void DrawWhole(PaintEffect effect, in EffectInputs inputs)
    {
        effect.Apply(Matrix4x4.Identity, inputs);
        SetStates(BlendState.Opaque);
        device.SamplerStates[0] = SamplerState.LinearClamp;
        device.SetVertexBuffer(fullScreenQuad);
        if (IsDrawing)
            device.DrawPrimitives(PrimitiveType.TriangleStrip, 0, 2);
    }

    internal void SetStates(BlendState blending)
    {
        device.BlendState = blending;
        device.RasterizerState = RasterizerState.CullNone;
        device.DepthStencilState = DepthStencilState.None;
    }

    public void Dispose() => fullScreenQuad.Dispose();
}
