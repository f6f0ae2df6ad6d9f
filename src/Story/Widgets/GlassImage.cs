using Engine;
using Engine.Drawing;

namespace Modules.Story;

/// <summary>Keeps the blur of an image at a value that clips and tweens can drive. Not used by the game.</summary>
public class GlassImage : Component
{
    const string Blur = "_Blur";

    public Image glassImage = null!;
    public float BlurValue;

    protected override void OnCreated() => glassImage.Material = glassImage.Material!.Copy();

    protected override void OnFrame(float deltaTime)
    {
        var values = glassImage.Material!.Values;
        if (!values.Has(Blur) || !Floats.AreNearlyEqual(values.GetFloat(Blur), BlurValue))
            values.Set(Blur, BlurValue);
    }
}
