using Engine;
using Engine.Debugging;
using Engine.Drawing;
using Engine.Touch;
using Modules.Match3;
using Modules.Match3.Cheats;

namespace Quenlith;

/// <summary>
/// The cheat console, which only a launcher adds: a button in the corner opens a command line, ready-made commands, the boosters panel
/// and the screenshot tool.
/// </summary>
public sealed class CheatConsole : Component, ITextReceiver
{
    const float Left = 140;
    const float Top = 300;
    const float Width = 800;
    const float RowHeight = 120;
    const float RowGap = 8;
    const float FontSize = 40;
    const string ScreenshotName = "screenshot.png";

    static readonly string[] readyCommands = ["moves add 5", "moves set 1", "level win", "level lose"];
    static readonly Rect switchPlace = Rect.FromSize(0, 0, 150, 70);

    readonly CheatProcessor processor = new();
    BoostersCheatPanel? boostersPanel;
    bool isOpen;
    string line = "";
    string answer = "Type a command, or press one";

    /// <summary>Adds the console to the running game.</summary>
    public static void Install()
    {
        var owner = new SceneObject(nameof(CheatConsole));
        owner.MakePersistent();
        var canvas = owner.Add<Canvas>();
        canvas.SortingLayerName = ScreenOrder.Layer;
        owner.Add<CheatConsole>();
        owner.Add<Screenshot>();
    }

    public void OnTyped(string text) => line += text;

    public void OnKey(Key key)
    {
        if (key == Key.Escape)
            SetOpen(false);
        else if (key == Key.Backspace && line != "")
            line = line[..^1];
        else if (key == Key.Enter)
            Run(line);
    }

    public void OnTypingEnded() { }

    protected override void OnFrame(float deltaTime)
    {
        Get<Screenshot>().currentCamera = Match3Manager.InstanceIfExist is { IsGameInProcess: true } ? Match3Camera.EngineCamera : null;

        // Any touch takes the keyboard focus away.
        if (isOpen)
            Keys.Receiver = this;
    }

    protected override void OnDebugPanel()
    {
        if (DebugPanel.Button(switchPlace, "Cheats", Kit.TextSize.Small))
            SetOpen(!isOpen);
        if (!isOpen)
            return;

        var row = 0;
        if (Button($"> {line}_\n{answer}") && line != "")
            Run(line);
        foreach (var command in readyCommands)
            if (Button(command))
                Run(command);
        if (Button("Paint boosters"))
            ShowBoostersPanel();
        if (Button("Screenshot"))
            TakeScreenshot();

        bool Button(string text) => DebugPanel.Button(Rect.FromSize(Left, Top + row++ * (RowHeight + RowGap), Width, RowHeight), text, FontSize);
    }

    void SetOpen(bool open)
    {
        isOpen = open;
        Keys.Receiver = open ? this : null;
    }

    void Run(string command)
    {
        var result = processor.ProcessCheat(command);
        answer = $"{command}: {result}";
        line = "";
        if (result == CheatProcessResults.Ok)
            SetOpen(false);
    }

    void ShowBoostersPanel()
    {
        boostersPanel ??= BoostersCheatPanel.Load(Transform);
        boostersPanel.Show();
        SetOpen(false);
    }

    void TakeScreenshot()
    {
        var tool = Get<Screenshot>();
        tool.TakeScreenShot(ScreenshotName, () =>
        {
            answer = $"Saved as {ScreenshotName}";
            Log.Info($"Saved {tool.ScreenShotPath}");
        });
    }
}
