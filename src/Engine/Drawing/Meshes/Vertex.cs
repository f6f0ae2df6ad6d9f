using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine.Drawing;

/// <summary>The one vertex format of everything drawn, which the window uploads unchanged.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Vertex(Vector3 position, Vector2 texel, Color color, Vector3 normal = default)
{
    public Vector3 position = position;

    /// <summary>Multiplies the texture and the visual's colour.</summary>
    public Color color = color;

    /// <summary>The texture coordinate (UV), in fractions from the upper left.</summary>
    public Vector2 texel = texel;

    /// <summary>Custom data for the effect.</summary>
    public Vector3 normal = normal;
}
