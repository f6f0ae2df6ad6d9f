using Microsoft.Xna.Framework.Graphics;

namespace Desktop.Painting;

/// <summary>
/// The sampler states. They pick the nearest mip level that is at least as large as the drawn size, since trilinear filtering would
/// make all pictures softer. A sampler state is bound to the first graphics device that uses it, so each painter has its own.
/// </summary>
sealed class Sampling : IDisposable
{
    /// <summary>
    /// Not -0.5: a picture drawn at exactly half its size, as in a window of 540 x 960, would then lie on the threshold between two
    /// mip levels, and rounding would pick one or the other from pixel to pixel.
    /// </summary>
    const float MipBias = -0.55f;

    internal SamplerState Clamped { get; } = Make(TextureAddressMode.Clamp);

    internal SamplerState Repeated { get; } = Make(TextureAddressMode.Wrap);

    public void Dispose()
    {
        Clamped.Dispose();
        Repeated.Dispose();
    }

    static SamplerState Make(TextureAddressMode addressMode) => new()
    {
        Filter = TextureFilter.LinearMipPoint,
        MipMapLevelOfDetailBias = MipBias,
        AddressU = addressMode,
        AddressV = addressMode,
    };
}
