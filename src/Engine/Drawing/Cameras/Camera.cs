using System.Numerics;

namespace Engine.Drawing;

/// <summary>
/// Looks along z at what stands in front of it and draws it: onto the screen, or into its target. Screen points are units of
/// the screen or the target, counted from the lower left, with the distance from the camera as z.
/// </summary>
public sealed class Camera : Component
{
    /// <summary>Half the height of what an orthographic camera sees, in units.</summary>
    public float size = Screen.Height / 2f;

    public bool isPerspective;

    /// <summary>The angle between the upper and the lower edge of what a perspective camera sees.</summary>
    public float fieldOfView = 60;

    /// <summary>A bit for each render layer that it sees.</summary>
    public uint layers = uint.MaxValue;

    /// <summary>The smaller draws first.</summary>
    public int order;

    /// <summary>The colour that the picture is cleared to; null draws over what is there.</summary>
    public Color? clearColor;

    /// <summary>Draws there instead of onto the screen.</summary>
    public RenderTexture? target;

    /// <summary>Effects that the finished picture is passed through, one after the other.</summary>
    public List<Material> effects = [];

    public Vector2 PictureSize => target is null ? new Vector2(Screen.Width, Screen.Height) : new Vector2(target.Width, target.Height);

    /// <summary>From the world to the picture: x and y from -1 to 1, z from 0 to 1, divided by w.</summary>
    public Matrix4x4 ViewProjection
    {
        get
        {
            var place = Matrix4x4.CreateFromQuaternion(Transform.Rotation);
            place.Translation = Transform.Position;
            Matrix4x4.Invert(place, out var view);

            var picture = PictureSize;
            var aspect = picture.X / picture.Y;
            return view * (isPerspective
                ? Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(fieldOfView * MathF.PI / 180, aspect, 1, 100_000)
                : Orthographic(2 * size * aspect, 2 * size));
        }
    }

    /// <summary>The same for canvases that lie straight on the screen.</summary>
    internal static Matrix4x4 ScreenProjection => Orthographic(Screen.Width, Screen.Height);

    public bool Sees(int layer) => (layers >> layer & 1) != 0;

    /// <summary>The height of what it sees at a z of the world.</summary>
    public float HeightAt(float z) =>
        isPerspective ? 2 * (z - Transform.Position.Z) * MathF.Tan(fieldOfView * MathF.PI / 360) : 2 * size;

    public Vector3 WorldToScreen(Vector3 point)
    {
        var seen = Vector4.Transform(point, ViewProjection);
        var place = (new Vector2(seen.X, seen.Y) / seen.W + Vector2.One) / 2 * PictureSize;
        return new Vector3(place, Vector3.Dot(point - Transform.Position, Forward));
    }

    public Vector3 ScreenToWorld(Vector3 point)
    {
        var picture = PictureSize;
        var half = isPerspective ? point.Z * MathF.Tan(fieldOfView * MathF.PI / 360) : size;
        var place = (new Vector2(point.X, point.Y) / picture * 2 - Vector2.One) * new Vector2(half * picture.X / picture.Y, half);
        return Transform.Position + Vector3.Transform(new Vector3(place, point.Z), Transform.Rotation);
    }

    /// <summary>Draws once, now, also while it is switched off. Without a window nothing happens.</summary>
    public void Render() => Screen.Painter?.Paint(this);

    static Matrix4x4 Orthographic(float width, float height) =>
        Matrix4x4.CreateOrthographicLeftHanded(width, height, -100_000, 100_000);

    Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Transform.Rotation);

    private protected override void OnSwitched() => Cameras.Switch(this, isOn);
}
