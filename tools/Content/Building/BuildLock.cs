namespace Content.Building;

/// <summary>Keeps two builds from packing into one folder at the same time: the second waits for its turn.</summary>
static class BuildLock
{
    static readonly TimeSpan patience = TimeSpan.FromMinutes(10);

    public static IDisposable Take(string folder)
    {
        var giveUp = DateTime.UtcNow + patience;
        while (true)
        {
            try
            {
                return new FileStream(Path.Combine(folder, ".turn"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException) when (DateTime.UtcNow < giveUp)
            {
                Thread.Sleep(50);
            }
        }
    }
}
