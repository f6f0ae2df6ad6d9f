using Microsoft.Xna.Framework.Graphics;

namespace Desktop.Painting;

/// <summary>
/// How textures are looked into. Of their smaller copies the one is taken that is still as large as it is drawn, or larger:
/// mixed with the next smaller one, as usual, all pictures would be softer than they need be.
/// </summary>
static class Sampling
{
    internal static readonly SamplerState Clamped = Make(TextureAddressMode.Clamp);
    internal static readonly SamplerState Repeated = Make(TextureAddressMode.Wrap);

    static SamplerState Make(TextureAddressMode beyond) => new()
    {
        Filter = TextureFilter.LinearMipPoint,
        MipMapLevelOfDetailBias = -0.5f,
        AddressU = beyond,
        AddressV = beyond,
    };
}
