using Desktop.Starting;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Bench.Starting;

/// <summary>What the game's start is compared with: a MonoGame window that only clears itself, and prints when it first has.</summary>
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

        // By default the first frame would wait for its turn.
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
