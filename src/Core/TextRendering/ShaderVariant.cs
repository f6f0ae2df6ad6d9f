namespace Modules.TextRendering;

/// <summary>How a <see cref="TextLabel"/> appears as its alpha goes from 0 to 1.</summary>
public enum ShaderVariant
{
    /// <summary>All characters fade in together.</summary>
    Alpha = 0,

    /// <summary>One after the other, each shrinking into place.</summary>
    AlphaScaleFX = 1,

    /// <summary>One after the other, each also rising from below.</summary>
    AlphaAriseScaleFX = 2,
}
