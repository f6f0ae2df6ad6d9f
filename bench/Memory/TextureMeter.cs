using Desktop;
using Desktop.Painting;
using Engine.Drawing;
using Quenlith;

namespace Bench.Memory;

/// <summary>Renders a running game, records its peak texture memory, and notes the uploads that a player could notice.</summary>
sealed class TextureMeter
{
    /// <summary>Frames that ask for a texture are painted too.</summary>
    const int FramesPerPicture = 15;

    const double Megabyte = 1 << 20;

    readonly OffscreenRenderer renderer;
    readonly HashSet<Texture> everUploaded = [];
    Stretch stretch = new();
    int frames;
    bool wasCovered;
    TimeSpan uploadTime;

    internal TextureMeter(OffscreenRenderer renderer)
    {
        this.renderer = renderer;
        renderer.Painter.Targets.IsDrawing = false;
        Cache.Uploaded += OnUploaded;
        Cache.Clock = ThreadClock.ForThisMachine;
    }

    /// <summary>The peak of all stretches that have ended.</summary>
    internal double MostMegabytes { get; private set; }

    /// <summary>The most time that a frame in full view spent on uploads.</summary>
    internal double MostMilliseconds { get; private set; }

    /// <summary>How often a frame in full view had to wait for a texture that had been evicted.</summary>
    internal int Reloads { get; private set; }

    TextureCache Cache => renderer.Painter.Textures;

    static bool IsCovered => UiManager.InstanceIfExist is not { } ui || ApplicationManager.Instance.IsLoading
        || ui.fadeTransition.IsCovering || ui.loadingTransition.IsCovering;

    /// <summary>The game waits here for its preloads, so that the result doesn't depend on the machine's speed.</summary>
    internal void OnFrame()
    {
        if (frames++ % FramesPerPicture == 0 || !TexturePreloads.AllDone || wasCovered != IsCovered)
            Paint();

        while (!TexturePreloads.AllDone)
        {
            Thread.Sleep(1);
            Cache.UploadPreloads();
            EndFrame();
        }
    }

    /// <summary>Prints the figures since the last call.</summary>
    internal void EndStretch(string name)
    {
        Paint();
        Console.WriteLine($"  {name}: {stretch.mostInAll / Megabyte:0} MB at once, {stretch.uploaded / Megabyte:0} MB uploaded; "
            + $"outside transitions {stretch.uploadsInView.Count} textures, {stretch.uploadsInView.Count(upload => upload.IsLate)} of them late, "
            + $"and at most {stretch.mostMilliseconds:0.0} ms a frame");
        MostMilliseconds = Math.Max(MostMilliseconds, stretch.mostMilliseconds);
        MostMegabytes = Math.Max(MostMegabytes, stretch.mostInAll / Megabyte);
        stretch = new Stretch();
    }

    void Paint()
    {
        renderer.Paint();
        wasCovered = IsCovered;
        EndFrame();
    }

    void EndFrame()
    {
        Measure();
        var milliseconds = (Cache.UploadTime - uploadTime).TotalMilliseconds;
        uploadTime = Cache.UploadTime;
        if (!IsCovered)
            stretch.mostMilliseconds = Math.Max(stretch.mostMilliseconds, milliseconds);
    }

    void OnUploaded(TextureUpload upload)
    {
        Measure(upload.Texture.LevelsBytes);
        stretch.uploaded += upload.CardBytes;
        var isReload = !everUploaded.Add(upload.Texture);
        if (IsCovered)
            return;

        stretch.uploadsInView.Add(upload);
        Reloads += isReload && upload.IsLate ? 1 : 0;
    }

    void Measure(long bytesInUpload = 0) =>
        stretch.mostInAll = Math.Max(stretch.mostInAll, Cache.CardBytes + Cache.DecodedBytes + bytesInUpload);

    sealed class Stretch
    {
        internal readonly List<TextureUpload> uploadsInView = [];
        internal long mostInAll;
        internal long uploaded;
        internal double mostMilliseconds;
    }
}
