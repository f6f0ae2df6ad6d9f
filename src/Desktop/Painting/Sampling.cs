using Microsoft.Xna.Framework.Graphics;

namespace Desktop.Painting;

/// <summary>
/// How textures are looked into. Of their smaller copies the one is taken that is still as large as it is drawn, or larger:
/// mixed with the next smaller one, as usual, all pictures would be softer than they need be.
/// A sampler state belongs to the first graphics device that uses it, so each painter has its own.
/// </summary>
sealed class Sampling : IDisposable
{
    internal SamplerState Clamped { get; } = Make(TextureAddressMode.Clamp);

    internal SamplerState Repeated { get; } = Make(TextureAddressMode.Wrap);

    public void Dispose()
    {
        Clamped.Dispose();
        Repeated.Dispose();
    }

    static SamplerState Make(TextureAddressMode beyond) => new()
    {
        Filter = TextureFilter.LinearMipPoint,
        MipMapLevelOfDetailBias = -0.5f,
        AddressU = beyond,
        AddressV = beyond,
    };
}
