using Desktop.Starting;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Bench.Starting;

/// <summary>The baseline for the game's start: a MonoGame window that only clears itself, and prints the time of its first frame.</summary>
sealed class EmptyWindow : Game
{
    /// <summary>Makes the bench's program open this window.</summary>
    internal const string Option = "--empty-window";

    bool hasShownFrame;

    EmptyWindow()
    {
        _ = new GraphicsDeviceManager(this)
        {
            GraphicsProfile = GraphicsProfile.HiDef,
            PreferredBackBufferWidth = StartTimer.Width,
            PreferredBackBufferHeight = StartTimer.Height,
            PreferredDepthStencilFormat = DepthFormat.None,
        };

        // With the default fixed time step the first frame would be delayed.
        IsFixedTimeStep = false;
        InactiveSleepTime = TimeSpan.Zero;
    }

    internal static int Open()
    {
        using var window = new EmptyWindow();
        window.Run();
        return 0;
    }

    protected override void Draw(GameTime gameTime) => GraphicsDevice.Clear(Color.Black);

    protected override void EndDraw()
    {
        base.EndDraw();
        var now = DateTime.UtcNow;
        if (!hasShownFrame)
            Console.WriteLine($"{now:O} {StartTrace.FirstPicture}");
        hasShownFrame = true;
    }
}
