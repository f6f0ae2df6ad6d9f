namespace Engine.Platform;

/// <summary>An exclusive lock on a data folder, held until it is disposed or the process exits or crashes.</summary>
public sealed class DataFolderLock : IDisposable
{
    const string FileName = "lock";

    readonly FileStream? file;

    DataFolderLock(FileStream? file) => this.file = file;

    /// <summary>The lock, or null if another game holds it. A folder that cannot be written needs none: nothing is saved there.</summary>
    /// <param name="folder">The data folder.</param>
    /// <param name="patience">How long to wait for the other game, which may have been closed or killed a moment ago.</param>
    public static DataFolderLock? TryTake(string folder, TimeSpan patience = default)
    {
        DataFolderLock? taken = null;
        SpinWait.SpinUntil(() => (taken = TryTakeNow(folder)) is not null, patience);
        return taken;
    }

    static DataFolderLock? TryTakeNow(string folder)
    {
        var path = Path.Combine(folder, FileName);
        try
        {
            Directory.CreateDirectory(folder);
            var access = File.Exists(path) ? FileAccess.Read : FileAccess.Write;
            return new DataFolderLock(new FileStream(path, FileMode.OpenOrCreate, access, FileShare.None));
        }
        catch (IOException) when (File.Exists(path))
        {
            return null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return new DataFolderLock(null);
        }
    }

    public void Dispose() => file?.Dispose();
}
