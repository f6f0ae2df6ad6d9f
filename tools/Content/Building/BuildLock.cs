namespace Content.Building;

/// <summary>A file lock that keeps two builds from packing into one folder at the same time; the second one waits.</summary>
static class BuildLock
{
    static readonly TimeSpan timeout = TimeSpan.FromMinutes(10);

    public static IDisposable Take(string folder)
    {
        var deadline = DateTime.UtcNow + timeout;
        while (true)
        {
            try
            {
                return new FileStream(Path.Combine(folder, ".turn"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException) when (DateTime.UtcNow < deadline)
            {
                Thread.Sleep(50);
            }
        }
    }
}
