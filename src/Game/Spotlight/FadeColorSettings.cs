using Engine;
using Modules.Match3;

namespace Quenlith.Match3.Fading;

/// <summary>The colour of the spotlight's overlay, and the seconds that its fades take.</summary>
public sealed class FadeColorSettings
{
    /// <summary>The alpha of the shown overlay.</summary>
    public float Transparency = 0.5f;

    public float FadeIn = 0.2f;
    public float FadeOut = 0.2f;
    [HideAlpha] public Color FadeColor = new(0, 0, 0);
}
