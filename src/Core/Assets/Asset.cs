namespace Modules.Assets;

/// <summary>Something packed with the game that is loaded when it is wanted, and let go of later.</summary>
public abstract class Asset : IDisposable
{
    public abstract bool IsLoaded { get; }

    public void Dispose()
    {
        Unload();
        GC.SuppressFinalize(this);
    }

    /// <summary>Loads it before the call returns. What can't be loaded leaves it unloaded.</summary>
    public abstract void Load();

    /// <summary>
    /// Loads it in the background and calls back when that is over, well or badly. Nothing happens when it is loaded
    /// already.
    /// </summary>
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

    /// <summary>What stands behind the first occurrence of a folder in a path, or none.</summary>
    protected static string? BehindFolder(string path, string folder)
    {
        var index = path.IndexOf(folder, StringComparison.Ordinal);
        return index < 0 ? null : path[(index + folder.Length)..];
    }
}
