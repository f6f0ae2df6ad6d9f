using Engine;
using Engine.Drawing;
using Modules.Assets;
using Modules.Logging;

namespace Modules.Textures;

/// <summary>
/// Turns image files into textures, through a registered <see cref="ITextureLoader"/> or with the engine's decoder. An image that
/// can't be loaded gives a small black texture. Only a loader heeds doMipMaps: the engine makes mipmaps for every texture.
/// </summary>
public static class TextureManager
{
    const int PlaceholderSize = 4;

    static readonly Static<State> state = new(() => new State());

    /// <summary>The textures whose image has yet to arrive, by their first handle. It is also the lock of this class.</summary>
    static Dictionary<nint, ExternalTexture> LoadingTextures => state.Value.loadingTextures;

    static ITextureLoader? LoaderInUse => state.Value.isExistExternalLoader ? state.Value.externalLoader : null;

    /// <summary>Replaces the loader. The new one is initialized by the next load.</summary>
    public static void RegisterLoader(ITextureLoader? newLoader)
    {
        if (newLoader is null)
            return;

        LoaderInUse?.Deinit();
        state.Value.externalLoader = newLoader;
        state.Value.initialized = false;
    }

    public static void Initialize()
    {
        if (state.Value.initialized)
            return;

        state.Value.isExistExternalLoader = state.Value.externalLoader is not null;
        LoaderInUse?.Init(OnTextureLoad, OnTextureFail);
        state.Value.initialized = true;
    }

    public static Texture LoadTexture(string imagePath, bool doMipMaps)
    {
        Initialize();
        return SetupTexture(LoaderInUse is { } loader ? LoadWith(loader, imagePath, doMipMaps) : LoadTextureInternal(imagePath));
    }

    /// <summary>Returns a black texture at once, which shows the image when it has arrived. The preload size is not used.</summary>
    public static Texture LoadTextureAsync(string imagePath, bool doMipMaps, int preloadWidth, int preloadHeight)
    {
        Initialize();
        return SetupTexture(LoaderInUse is { } loader ? StartLoadWith(loader, imagePath, doMipMaps) : LoadTextureInternalAsync(imagePath));
    }

    /// <summary>Releases the native image. A load that is still running leaves the texture alone from now on.</summary>
    public static void UnloadTexture(Texture? texture)
    {
        if (!texture.IsAlive() || texture is not ExternalTexture { Handle: not 0 and var handle })
            return;

        lock (LoadingTextures)
        {
            LoadingTextures.Remove(handle);
            LoaderInUse?.ReleaseTexture(handle);
        }
    }

    /// <summary>For tools: reads the file directly, and returns null if it holds no image.</summary>
    public static Texture? LoadTextureEditor(string imagePath, bool doMipMaps)
    {
        if (!File.Exists(imagePath))
        {
            CustomDebug.LogError($"File <{imagePath}> does not exist");
            CustomDebug.LogError("Image bytes is null");
            return null;
        }

        if (Decode(File.ReadAllBytes(imagePath)) is { } image)
            return new Texture(image);

        CustomDebug.LogError("Can't load image");
        return null;
    }

    public static void OnTextureLoad(nint textureID, nint newTexturePointer)
    {
        lock (LoadingTextures)
            if (newTexturePointer != 0 && LoadingTextures.Remove(textureID, out var texture) && texture.IsAlive())
                texture.PointAt(newTexturePointer);
    }

    public static void OnTextureFail(nint textureID, nint newTexturePointer)
    {
        lock (LoadingTextures)
            LoadingTextures.Remove(textureID);
    }

    static Texture SetupTexture(Texture? texture) => texture ?? new Texture(Picture.Filled(PlaceholderSize, PlaceholderSize, Color.Black));

    static ExternalTexture? LoadWith(ITextureLoader loader, string imagePath, bool doMipMaps) =>
        loader.GetInfo(imagePath) is { exist: true } info && loader.LoadTexture(imagePath, doMipMaps) is not 0 and var handle
            ? new ExternalTexture(info.width, info.height, handle)
            : null;

    static ExternalTexture? StartLoadWith(ITextureLoader loader, string imagePath, bool doMipMaps)
    {
        if (loader.GetInfo(imagePath) is not { exist: true } info)
            return null;

        // The loader's thread must not report before the texture is listed.
        lock (LoadingTextures)
            return loader.LoadTextureAsync(imagePath, doMipMaps) is not 0 and var handle
                ? LoadingTextures[handle] = new ExternalTexture(info.width, info.height, handle)
                : null;
    }

    static Texture? LoadTextureInternal(string imagePath)
    {
        using var file = new AssetStreaming(imagePath);
        return Decode(file.GetWWW()?.Bytes) is { } image ? new Texture(image) : null;
    }

    static ExternalTexture LoadTextureInternalAsync(string imagePath)
    {
        var texture = new ExternalTexture(PlaceholderSize, PlaceholderSize, NativeImages.NewHandle());
        lock (LoadingTextures)
            LoadingTextures[texture.Handle] = texture;

        var file = new AssetStreaming(imagePath);
        file.GetWWWAsync(result =>
        {
            FinishInternalLoad(texture.Handle, result?.Bytes);
            file.Dispose();
        });
        return texture;
    }

    static void FinishInternalLoad(nint handle, byte[]? bytes)
    {
        lock (LoadingTextures)
            if (LoadingTextures.Remove(handle, out var texture) && texture.IsAlive() && Decode(bytes) is { } image)
                texture.Replace(image);
    }

    static Picture? Decode(byte[]? bytes)
    {
        try
        {
            return bytes is null ? null : Picture.Decode(bytes);
        }
        catch (Exception exception) when (exception is InvalidDataException or IOException or InvalidOperationException)
        {
            return null;
        }
    }

    /// <summary>What a loader knows about an image before loading it.</summary>
    public readonly record struct TextureInfo(bool exist, int width, int height);

    sealed class State
    {
        internal readonly Dictionary<nint, ExternalTexture> loadingTextures = [];
        internal bool initialized;
        internal bool isExistExternalLoader;
        internal ITextureLoader? externalLoader;
    }
}
