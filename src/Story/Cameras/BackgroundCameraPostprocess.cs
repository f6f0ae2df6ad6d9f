using System.Numerics;
using Engine;
using Engine.Drawing;

namespace Modules.Story;

/// <summary>Blurs the picture of the camera on the same object while it is enabled: horizontally, then vertically, once for each step.</summary>
[Requires(typeof(Camera))]
public class BackgroundCameraPostprocess : Component
{
    const string Blur = "_Blur";
    const string Direction = "_BlurDirection";

    public Material postprocessMaterial = new("Blur");
    public int steps = 1;

    public float BlurValue
    {
        get => Passes[0].Values.GetFloat(Blur);
        set => Array.ForEach(Passes, pass => pass.Values.Set(Blur, value));
    }

    Material[] Passes => field ??= [MakePass(Vector2.UnitX), MakePass(Vector2.UnitY)];

    protected override void OnEnabled() => Get<Camera>().effects = [.. Enumerable.Repeat(Passes, Math.Max(steps, 1)).SelectMany(pair => pair)];

    protected override void OnDisabled() => Get<Camera>().effects = [];

    Material MakePass(Vector2 direction)
    {
        var pass = postprocessMaterial.Copy();
        pass.Values.Set(Direction, direction);
        pass.Values.Set(Blur, 0f);
        return pass;
    }
}
