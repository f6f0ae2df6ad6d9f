using System.Numerics;

namespace Engine;

/// <summary>Rotations in degrees, counter-clockwise on the screen.</summary>
public static class Rotations
{
    /// <summary>A rotation about z.</summary>
    public static Quaternion About(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 360);
        return new Quaternion(0, 0, sin, cos);
    }

    /// <summary>A rotation from Euler angles: first z, then x, then y.</summary>
    public static Quaternion About(Vector3 degrees)
    {
        var radians = degrees * (MathF.PI / 180);
        return Quaternion.CreateFromYawPitchRoll(radians.Y, radians.X, radians.Z);
    }

    /// <summary>The rotation that maps the x and y axes to the given ones.</summary>
    internal static Quaternion FromAxes(Vector3 x, Vector3 y)
    {
        var z = Vector3.Cross(x, y);
        return Quaternion.CreateFromRotationMatrix(
            new Matrix4x4(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1));
    }

    /// <summary>A rotation's angle about z, from -180 to 180.</summary>
    public static float AngleOf(Quaternion rotation)
    {
        var x = 1 - 2 * (rotation.Y * rotation.Y + rotation.Z * rotation.Z);
        var y = 2 * (rotation.W * rotation.Z + rotation.X * rotation.Y);
        return AngleOf(new Vector2(x, y));
    }

    /// <summary>The angle from the x axis to a direction, from -180 to 180.</summary>
    public static float AngleOf(Vector2 direction) => MathF.Atan2(direction.Y, direction.X) * 180 / MathF.PI;
}
