using System.Numerics;
using Engine.Interface;

namespace Engine;

/// <summary>Where it stands in the world, which follows from its parents.</summary>
public sealed partial class Transform
{
    Matrix4x4 world = Matrix4x4.Identity;
    bool isStale = true;

    public Vector3 Position
    {
        get => World.Translation;
        set => LocalPosition = parent is null ? value : parent.InverseTransformPoint(value);
    }

    public Quaternion Rotation
    {
        get => parent is null ? localRotation : Quaternion.Normalize(parent.Rotation * localRotation);
        set => LocalRotation = parent is null ? value : Quaternion.Normalize(Quaternion.Inverse(parent.Rotation) * value);
    }

    /// <summary>The turn about the viewing axis in the world.</summary>
    public float Angle
    {
        get => Rotations.AngleOf(Rotation);
        set => Rotation = Rotations.About(value);
    }

    /// <summary>The sizes that the axes have in the world, below 0 where they are mirrored.</summary>
    public Vector3 WorldScale => Vector3.CopySign(LengthsOf(World), Sign);

    /// <summary>From local points to points in the world.</summary>
    public Matrix4x4 World
    {
        get
        {
            Layouts.Settle();
            return Placement;
        }
    }

    /// <summary>From local to world.</summary>
    public Vector3 TransformPoint(Vector3 point) => Vector3.Transform(point, World);

    /// <summary>From world to local.</summary>
    public Vector3 InverseTransformPoint(Vector3 point) =>
        Matrix4x4.Invert(World, out var inverse) ? Vector3.Transform(point, inverse) : Vector3.Zero;

    /// <summary>Keeps the last placement for those who ask after the end.</summary>
    internal void Freeze() => _ = Placement;

    /// <summary>The world matrix by what is known now, layouts apart.</summary>
    Matrix4x4 Placement
    {
        get
        {
            if (isStale && !isDead)
                Update();
            return world;
        }
    }

    Vector3 Sign => parent is null ? localScale : Vector3.CopySign(Vector3.One, localScale) * parent.Sign;

    void Update()
    {
        var local = Matrix4x4.CreateScale(localScale);
        if (!localRotation.IsIdentity)
            local *= Matrix4x4.CreateFromQuaternion(localRotation);
        local.Translation = localPosition;
        world = parent is null ? local : local * parent.Placement;
        isStale = false;
    }

    /// <summary>Takes the local placement that looks the same from the parent as one in the world does.</summary>
    void Take(in Matrix4x4 placement, Quaternion rotation)
    {
        Rotation = rotation;
        if (!Matrix4x4.Invert(parent?.World ?? Matrix4x4.Identity, out var fromWorld))
            return;

        var local = placement * fromWorld;
        var scale = Vector3.CopySign(LengthsOf(local), localScale);
        if (local.GetDeterminant() * scale.X * scale.Y * scale.Z < 0)
            scale.X = -scale.X;
        if (scale.X != 0 && scale.Y != 0) // else it is flat, and its axes don't tell how it is turned
        {
            var x = new Vector3(local.M11, local.M12, local.M13) / scale.X;
            var y = new Vector3(local.M21, local.M22, local.M23) / scale.Y;
            LocalRotation = Rotations.FromAxes(x, y);
        }

        LocalScale = scale;
        LocalPosition = local.Translation;
    }

    static Vector3 LengthsOf(in Matrix4x4 matrix) => new(
        new Vector3(matrix.M11, matrix.M12, matrix.M13).Length(),
        new Vector3(matrix.M21, matrix.M22, matrix.M23).Length(),
        new Vector3(matrix.M31, matrix.M32, matrix.M33).Length());
}
