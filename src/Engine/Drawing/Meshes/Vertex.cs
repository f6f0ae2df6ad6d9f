using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine.Drawing;

/// <summary>The one vertex format of everything drawn, which the window uploads unchanged.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Vertex(Vector3 position, Vector2 texel, Color color, Vector3 normal = default)
{
    public Vector3 position = position;

    /// <summary>Multiplies the texture and the colour of the whole.</summary>
    public Color color = color;

    /// <summary>The place in the texture, in fractions from its upper left.</summary>
    public Vector2 texel = texel;

    /// <summary>Three numbers for the effect, which may read them as it likes.</summary>
    public Vector3 normal = normal;
}
