using Desktop;
using Engine.Drawing;

namespace Bench.Memory;

/// <summary>Paints a running game now and then, and keeps the most memory that its textures took.</summary>
sealed class TextureMeter(OffscreenRenderer renderer)
{
    /// <summary>Painting every frame would take many minutes without a graphics card.</summary>
    const int FramesPerPicture = 45;

    const double Megabyte = 1 << 20;

    int frames;
    long mostOnCard;
    long mostInAll;
    long uploadedBefore;

    /// <summary>The game waits here for its preloads, so that the result doesn't depend on the machine's speed.</summary>
    internal void OnFrame()
    {
        if (frames++ % FramesPerPicture == 0 || TexturePreloads.PendingBytes > 0)
            Paint();

        while (TexturePreloads.PendingBytes > 0)
        {
            Thread.Sleep(1);
            renderer.Painter.Textures.UploadPreloads();
            Measure();
        }
    }

    /// <summary>Prints the figures since the last call, and returns the peak in megabytes.</summary>
    internal double EndStretch(string name)
    {
        Paint();
        var peak = mostInAll / Megabyte;
        var uploaded = renderer.Painter.Textures.UploadedBytes;
        Console.WriteLine($"  {name}: {peak:0} MB, {mostOnCard / Megabyte:0} MB on the card alone, {(uploaded - uploadedBefore) / Megabyte:0} MB uploaded");
        uploadedBefore = uploaded;
        mostOnCard = 0;
        mostInAll = 0;
        return peak;
    }

    void Paint()
    {
        renderer.Paint();
        Measure();
    }

    void Measure()
    {
        var onCard = renderer.Painter.CardBytes;
        mostOnCard = Math.Max(mostOnCard, onCard);
        mostInAll = Math.Max(mostInAll, onCard + renderer.Painter.Textures.DecodedBytes);
    }
}
