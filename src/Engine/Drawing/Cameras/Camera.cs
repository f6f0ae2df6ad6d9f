using System.Numerics;

namespace Engine.Drawing;

/// <summary>
/// Looks along z and renders to the screen or to its target texture. Screen points are measured from the lower left, with the distance
/// from the camera as z.
/// </summary>
public sealed class Camera : Component
{
    /// <summary>Half the height of what an orthographic camera sees, in units.</summary>
    public float size = Screen.Height / 2f;

    public bool isPerspective;

    /// <summary>The vertical field of view of a perspective camera, in degrees.</summary>
    public float fieldOfView = 60;

    /// <summary>The culling mask: a bit for each render layer that it sees.</summary>
    public uint layers = uint.MaxValue;

    /// <summary>Cameras with a smaller order draw first.</summary>
    public int order;

    /// <summary>The colour that the picture is cleared to; null draws over what is there.</summary>
    public Color? clearColor;

    /// <summary>The texture to render to; null for the screen.</summary>
    public RenderTexture? target;

    /// <summary>The post-processing effects, applied in order.</summary>
    public List<Material> effects = [];

    public Vector2 PictureSize => target is null ? new Vector2(Screen.Width, Screen.Height) : new Vector2(target.Width, target.Height);

    /// <summary>The matrix from world space to clip space (x and y from -1 to 1, z from 0 to 1).</summary>
    public Matrix4x4 ViewProjection
    {
        get
        {
            var world = Matrix4x4.CreateFromQuaternion(Transform.Rotation);
            world.Translation = Transform.Position;
            Matrix4x4.Invert(world, out var view);

            var picture = PictureSize;
            var aspect = picture.X / picture.Y;
            return view * (isPerspective
                ? Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(fieldOfView * MathF.PI / 180, aspect, 1, 100_000)
                : Orthographic(2 * size * aspect, 2 * size));
        }
    }

    /// <summary>The projection of overlay canvases.</summary>
    internal static Matrix4x4 ScreenProjection => Orthographic(Screen.Width, Screen.Height);

    public bool Sees(int layer) => (layers >> layer & 1) != 0;

    /// <summary>The height of its view at a world z.</summary>
    public float HeightAt(float z) =>
        isPerspective ? 2 * (z - Transform.Position.Z) * MathF.Tan(fieldOfView * MathF.PI / 360) : 2 * size;

    public Vector3 WorldToScreen(Vector3 point)
    {
        var clip = Vector4.Transform(point, ViewProjection);
        var position = (new Vector2(clip.X, clip.Y) / clip.W + Vector2.One) / 2 * PictureSize;
        return new Vector3(position, Vector3.Dot(point - Transform.Position, Forward));
    }

    public Vector3 ScreenToWorld(Vector3 point)
    {
        var picture = PictureSize;
        var half = isPerspective ? point.Z * MathF.Tan(fieldOfView * MathF.PI / 360) : size;
        var position = (new Vector2(point.X, point.Y) / picture * 2 - Vector2.One) * new Vector2(half * picture.X / picture.Y, half);
        return Transform.Position + Vector3.Transform(new Vector3(position, point.Z), Transform.Rotation);
    }

    /// <summary>Renders once, immediately, even while disabled. Does nothing without a window.</summary>
    public void Render() => Screen.Painter?.Paint(this);

    static Matrix4x4 Orthographic(float width, float height) =>
        Matrix4x4.CreateOrthographicLeftHanded(width, height, -100_000, 100_000);

    Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Transform.Rotation);

    private protected override void OnSwitched() => Cameras.Switch(this, isOn);
}
