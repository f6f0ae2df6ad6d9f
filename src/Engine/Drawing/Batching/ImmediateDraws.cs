using System.Numerics;

namespace Engine.Drawing;

/// <summary>Extra draws of renderers that last one frame. Cameras draw them last, in request order.</summary>
public static class ImmediateDraws
{
    static readonly Static<List<Request>> requests = new(() => []);

    internal static List<Request> Requests => requests.Value;

    /// <summary>Draws the renderer's mesh in this frame with the given world matrix, even if the renderer is disabled.</summary>
    public static void Add(Renderer renderer, Matrix4x4 placement, Material? material) => Requests.Add(new Request(renderer, placement, material));

    internal readonly record struct Request(Renderer Renderer, Matrix4x4 Placement, Material? Material);
}
