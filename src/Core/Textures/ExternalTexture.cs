using Engine;
using Engine.Drawing;

namespace Modules.Textures;

/// <summary>A texture that shows the native image behind a handle, and black while there is none.</summary>
public sealed class ExternalTexture(int width, int height, nint handle)
    : Texture(NativeImages.Find(handle) ?? Picture.Filled(width, height, Color.Black))
{
    public nint Handle { get; private set; } = handle;

    public void PointAt(nint newHandle)
    {
        Handle = newHandle;
        if (NativeImages.Find(newHandle) is { } image)
            Replace(image);
    }
}
