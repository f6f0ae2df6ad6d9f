using Engine;

namespace Modules.Textures;

/// <summary>This platform's side of <see cref="TextureManager"/>. It has no decoder of its own.</summary>
public static class QzTextureManager
{
    static readonly Static<Action<nint, nint>?> callbackTextureLoad = new(() => null);
    static readonly Static<Action<nint, nint>?> callbackTextureFail = new(() => null);

    /// <summary>Where a platform with a decoder registers its loader, before the first scene. This one registers none.</summary>
    public static void RuntimeInitialize() { }

    /// <summary>A loader that finds no images and only forwards the native side's callbacks.</summary>
    public sealed class QzTextureLoader : ITextureLoader
    {
        public static void OnTextureLoad(nint textureID, nint newTexturePointer) => callbackTextureLoad.Value?.Invoke(textureID, newTexturePointer);

        public static void OnTextureFail(nint textureID, nint newTexturePointer) => callbackTextureFail.Value?.Invoke(textureID, newTexturePointer);

        public void Init(Action<nint, nint> callbackLoad, Action<nint, nint> callbackFail)
        {
            callbackTextureLoad.Value = callbackLoad;
            callbackTextureFail.Value = callbackFail;
        }

        public TextureManager.TextureInfo GetInfo(string imagePath) => default;

        public nint LoadTexture(string imagePath, bool doMipMaps) => 0;

        public nint LoadTextureAsync(string imagePath, bool doMipMaps) => 0;

        public void ReleaseTexture(nint texturePointer) { }

        public void Deinit()
        {
            callbackTextureLoad.Value = null;
            callbackTextureFail.Value = null;
        }
    }
}
