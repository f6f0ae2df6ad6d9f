using Desktop.Painting;
using Desktop.Services;
using Desktop.Starting;
using Engine;
using Engine.Localization;
using Engine.Platform;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Microsoft.Xna.Framework.Input;
using Modules.Saving;
using Screen = Engine.Drawing.Screen;

namespace Desktop;

/// <summary>The game's window: steps the game, draws it, and forwards window events to it.</summary>
sealed class MainWindow : Game
{
    readonly GraphicsDeviceManager graphics;
    readonly StepClock clock = new();
    readonly WindowState state;
    AudioOutput? audioOutput;
    Painter? painter;
    float rumble;
    volatile bool isAskedToClose;
    bool isAskingToClose;

    /// <summary>Opens with a size in pixels; with 0, at 85% of the display's height.</summary>
    internal MainWindow(int width, int height)
    {
        if (width <= 0 || height <= 0)
        {
            height = GraphicsAdapter.DefaultAdapter.CurrentDisplayMode.Height * 85 / 100;
            width = height * Screen.Width / Screen.Height;
        }

        graphics = new GraphicsDeviceManager(this)
        {
            GraphicsProfile = GraphicsProfile.HiDef,
            PreferredBackBufferWidth = width,
            PreferredBackBufferHeight = height,
            PreferredDepthStencilFormat = DepthFormat.None,
        };
        GameLoop.WaitsForLoads = false;
        IsFixedTimeStep = false;
        IsMouseVisible = true;
        InactiveSleepTime = TimeSpan.Zero;
        Window.AllowUserResizing = true;
        Screen.Density = (float)Letterbox.In(width, height).Height / Screen.Height;
        if (WindowLibrary.GetDisplayDpi(0, out var dpi, out _, out _) == 0)
            Screen.DotsPerInch = dpi;
        state = new WindowState(Window);
    }

    /// <summary>Covers the start of the game, and is null after it. Without one, the game must be launched before the window runs.</summary>
    internal Opening? Opening { private get; set; }

    internal StartTrace? Trace { private get; init; }

    /// <summary>Requests a clean shutdown. Thread-safe.</summary>
    internal void Close() => isAskedToClose = true;

    Letterbox Letterbox => Letterbox.In(GraphicsDevice.PresentationParameters.BackBufferWidth,
        GraphicsDevice.PresentationParameters.BackBufferHeight);

    /// <summary>The window is still hidden here. Some drivers learn its size only from a swap, and would cut off the first picture.</summary>
    protected override void LoadContent() => GraphicsDevice.Present();

    protected override void Update(GameTime gameTime)
    {
        // Nothing may delay the splash.
        if (Opening is { IsShown: false })
            return;

        if (painter is null)
            SetUp();
        Advance(painter!, audioOutput!, gameTime.ElapsedGameTime.TotalSeconds);
    }

    protected override void Draw(GameTime gameTime)
    {
        var window = GraphicsDevice.PresentationParameters;
        if (painter is null)
            GraphicsDevice.Clear(Microsoft.Xna.Framework.Color.Black);
        else
            painter.Show(window.BackBufferWidth, window.BackBufferHeight);
        Opening?.Draw(GraphicsDevice);
    }

    protected override void EndDraw()
    {
        base.EndDraw();
        Trace?.FrameShown();
    }

    /// <summary>Saves everything, since the process may end at any moment after it.</summary>
    protected override void OnExiting(object sender, ExitingEventArgs args)
    {
        args.Cancel = !isAskedToClose && !GameLoop.IsQuitting && Opening is null && AsksToLoseProgress();
        if (args.Cancel)
            return;

        GameLoop.Quit();
        base.OnExiting(sender, args);
    }

    /// <summary>Asks before the window closes without being able to save. Whoever closes it again meanwhile has answered.</summary>
    bool AsksToLoseProgress()
    {
        if (isAskingToClose || CustomPlayerPrefs.Save())
            return false;

        isAskingToClose = true;
        if (state.IsMinimised)
            WindowLibrary.Restore(Window.Handle);
        Action stay = () => isAskingToClose = false;
        Dialog.Show(Texts.Find("ui.quitgame.title")!, Texts.Find("ui.quitgame.notkept")!,
            [(Texts.Find("ui.quitgame.no")!, stay), (Texts.Find("ui.quitgame.yes")!, GameLoop.Quit)], cancel: stay);
        return true;
    }

    void SetUp()
    {
        if (Opening is null)
            ConnectGame();
        else
            Opening.StartGame(ConnectGame);
    }

    /// <summary>Gives the game its painter, its sound device and its input.</summary>
    void ConnectGame()
    {
        painter = new Painter(GraphicsDevice);
        Screen.Painter = painter;
        audioOutput = new AudioOutput();
        AddressOpener.Opener = AddressOpener.OpenWithSystem;
        WindowInput.Listen(Window);
        Activated += (_, _) => GameLoop.SetFocus(true);
        Deactivated += (_, _) => GameLoop.SetFocus(false);
    }

    /// <summary>Runs the steps that are due after so many seconds, and paints the last of them.</summary>
    void Advance(Painter painter, AudioOutput audioOutput, double seconds)
    {
        if (isAskedToClose)
            Exit();
        if (state.TakeChange() is { } isMinimised)
        {
            audioOutput.SetPaused(isMinimised);
            GameLoop.SetPaused(isMinimised);
        }

        if (state.IsMinimised)
            LocalReminders.Current?.ShowDue(SystemNotifier.Show);

        SetRumble(state.IsMinimised ? 0 : LocalVibration.Strength);
        var steps = clock.Take(seconds);
        if (state.IsMinimised || steps == 0 && painter.IsPainted)
        {
            // There is nothing new to draw, so sleep instead of spinning.
            SuppressDraw();
            Thread.Sleep(state.IsMinimised ? 20 : 1);
            return;
        }

        var renderScale = MathF.Min(1, MathF.Min(Screen.MaxDensity, Painter.MaxDensity) * Screen.Height / Letterbox.Height);
        painter.Resize((int)(Letterbox.Width * renderScale), (int)(Letterbox.Height * renderScale));
        for (var left = steps; left > 0 && !GameLoop.IsQuitting; left--)
        {
            painter.IsAwaited = left == 1;
            GameLoop.Step();
            StepOpening();
        }

        if (!painter.IsPainted)
            painter.Paint();

        if (GameLoop.IsQuitting)
            Exit();
    }

    void StepOpening()
    {
        Opening?.Step();
        if (Opening is not { IsOver: true })
            return;

        Opening.Dispose();
        Opening = null;
    }

    /// <summary>Without a gamepad nothing happens.</summary>
    void SetRumble(float strength)
    {
        if (strength != rumble)
            GamePad.SetVibration(PlayerIndex.One, strength, strength);
        rumble = strength;
    }
}
