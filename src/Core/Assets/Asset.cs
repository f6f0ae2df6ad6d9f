namespace Modules.Assets;

/// <summary>A packed asset that is loaded on demand and can be unloaded again.</summary>
public abstract class Asset : IDisposable
{
    public abstract bool IsLoaded { get; }

    public void Dispose()
    {
        Unload();
        GC.SuppressFinalize(this);
    }

    /// <summary>Loads synchronously. On failure the asset stays unloaded.</summary>
    public abstract void Load();

    /// <summary>Loads in the background and calls back on success or failure. Does nothing, not even call back, when already loaded.</summary>
    public abstract void LoadAsync(Action? callback);

    public abstract void Unload();

    public virtual Asset Copy() => this;

    /// <summary>Calls at once when it is loaded, otherwise after loading.</summary>
    protected void WhenLoaded(Action callback)
    {
        if (IsLoaded)
            callback();
        else
            LoadAsync(callback);
    }

    /// <summary>The part of the path after the first occurrence of the folder, or null.</summary>
    protected static string? PathAfterFolder(string path, string folder)
    {
        var index = path.IndexOf(folder, StringComparison.Ordinal);
        return index < 0 ? null : path[(index + folder.Length)..];
    }
}
