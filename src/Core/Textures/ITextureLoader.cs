namespace Modules.Textures;

/// <summary>A platform's own image decoder. It hands out handles of <see cref="NativeImages"/>; zero means failure.</summary>
public interface ITextureLoader
{
    /// <summary>Both callbacks take the handle that a background load returned and the finished image's. They may come on any thread.</summary>
    void Init(Action<nint, nint> callbackLoad, Action<nint, nint> callbackFail);

    TextureManager.TextureInfo GetInfo(string imagePath);

    nint LoadTexture(string imagePath, bool doMipMaps);

    nint LoadTextureAsync(string imagePath, bool doMipMaps);

    void ReleaseTexture(nint texturePointer);

    void Deinit();
}
