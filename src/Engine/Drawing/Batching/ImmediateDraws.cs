using System.Numerics;

namespace Engine.Drawing;

/// <summary>Extra drawings of renderers that last one frame. Cameras draw them last, in the order of the requests.</summary>
public static class ImmediateDraws
{
    static readonly Static<List<Request>> requests = new(() => []);

    internal static List<Request> Requests => requests.Value;

    /// <summary>Draws the renderer's mesh in this frame, placed by the matrix. The renderer may be switched off.</summary>
    public static void Add(Renderer renderer, Matrix4x4 placement, Material? material) => Requests.Add(new Request(renderer, placement, material));

    internal readonly record struct Request(Renderer Renderer, Matrix4x4 Placement, Material? Material);
}
