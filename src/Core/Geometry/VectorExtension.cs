/*
 * Extends 2D and 3D vectors with conversions, sums, replaced or negated components, tolerant
 * comparison and clamping. The vectors are passed by value, so a method returns a new one and
 * leaves the caller's variable as it was; a call whose result is dropped has no effect. In sums of
 * mixed dimensions the first vector decides the type of the result, and a 2D vector counts as
 * having a Z of 0.
 */
using System.Numerics;
using Engine;

namespace Modules.Geometry;

/// <summary>Small operations on 2D and 3D vectors.</summary>
public static class VectorExtension
{
    public static Vector2 ToVector2(this Vector3 v) => new(v.X, v.Y);

    public static Vector3 ToVector3(this Vector2 v) => new(v, 0);

    public static Vector3 Add(this Vector3 v, Vector2 w) => new(v.X + w.X, v.Y + w.Y, v.Z);

    public static Vector3 Sub(this Vector3 v, Vector2 w) => new(v.X - w.X, v.Y - w.Y, v.Z);

    /// <summary>
    /// The Z of w is dropped: (1, 2) plus (3, 4, 5) gives (4, 6).
    /// </summary>
    public static Vector2 Add(this Vector2 v, Vector3 w) => new(v.X + w.X, v.Y + w.Y);

    public static Vector2 Sub(this Vector2 v, Vector3 w) => new(v.X - w.X, v.Y - w.Y);

    public static Vector3 Translate(this Vector3 v, float dx, float dy, float dz) => new(v.X + dx, v.Y + dy, v.Z + dz);

    public static Vector3 Translate(this Vector3 v, Vector3 o) => v + o;

    public static Vector3 Translate(this Vector3 v, Vector2 o) => v.Add(o);

    public static Vector2 Translate(this Vector2 v, float dx, float dy) => new(v.X + dx, v.Y + dy);

    public static Vector2 Translate(this Vector2 v, Vector2 o) => v + o;

    /// <summary>
    /// The 2D vector has no Z to add to, so dz becomes the result's Z: (1, 2) moved by 3, 4, 5
    /// gives (4, 6, 5).
    /// </summary>
    public static Vector3 Translate(this Vector2 v, float dx, float dy, float dz) => new(v.X + dx, v.Y + dy, dz);

    public static Vector3 SetX(this Vector3 v, float x) => v with { X = x };

    public static Vector3 SetY(this Vector3 v, float y) => v with { Y = y };

    public static Vector3 SetZ(this Vector3 v, float z) => v with { Z = z };

    public static Vector2 SetX(this Vector2 v, float x) => v with { X = x };

    public static Vector2 SetY(this Vector2 v, float y) => v with { Y = y };

    public static Vector3 FlipX(this Vector3 v) => v with { X = -v.X };

    public static Vector3 FlipY(this Vector3 v) => v with { Y = -v.Y };

    public static Vector3 FlipZ(this Vector3 v) => v with { Z = -v.Z };

    public static Vector2 FlipX(this Vector2 v) => v with { X = -v.X };

    public static Vector2 FlipY(this Vector2 v) => v with { Y = -v.Y };

    /// <summary>Whether every component differs by less than epsilon.</summary>
    public static bool CompareTo(this Vector3 a, Vector3 b, float epsilon) =>
        MathF.Abs(a.X - b.X) < epsilon && MathF.Abs(a.Y - b.Y) < epsilon && MathF.Abs(a.Z - b.Z) < epsilon;

    /// <summary>Whether every component differs by less than epsilon.</summary>
    public static bool CompareTo(this Vector2 a, Vector2 b, float epsilon) => a.ToVector3().CompareTo(b.ToVector3(), epsilon);

    /// <summary>Whether two positions are equal but for rounding errors.</summary>
    public static bool IsNearly(this Vector3 a, Vector3 b) => Floats.AreNearlyEqual(a, b);

    /// <summary>Whether two positions are equal but for rounding errors.</summary>
    public static bool IsNearly(this Vector2 a, Vector2 b) => a.ToVector3().IsNearly(b.ToVector3());

    /// <summary>
    /// Each component is limited on its own, not the vector's length: (-1, 5) clamped to 0 and 1
    /// gives (0, 1).
    /// </summary>
    public static Vector2 Clamp(this Vector2 v, float a, float b) => new(Clamp(v.X, a, b), Clamp(v.Y, a, b));

    public static Vector3 Clamp(this Vector3 v, float a, float b) => new(Clamp(v.X, a, b), Clamp(v.Y, a, b), Clamp(v.Z, a, b));

    /// <summary>
    /// The bound a is tested first and must not exceed b: with a = 10 and b = 0, the value 5 gives
    /// 10 but 20 gives 0, without the exception that Math.Clamp throws. Not-a-number fails both
    /// tests and is returned as it is.
    /// </summary>
    static float Clamp(float value, float a, float b) => value < a ? a : value > b ? b : value;
}
