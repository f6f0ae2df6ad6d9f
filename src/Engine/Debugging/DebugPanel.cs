using Engine.Drawing;

namespace Engine.Debugging;

/// <summary>
/// An immediate-mode debug interface, drawn over everything. A component requests its buttons and labels every frame in
/// <see cref="Component.OnDebugPanel"/>. Positions are in screen units from the upper left.
/// </summary>
public static class DebugPanel
{
    sealed class State
    {
        internal readonly List<DebugControl> buttons = [];
        internal readonly List<DebugControl> labels = [];
        internal int usedButtons;
        internal int usedLabels;
        internal Canvas? canvas;
    }

    static readonly Static<State> state = new(() => new State());

    /// <summary>Shows a button; true in the frame in which it was clicked.</summary>
    public static bool Button(Rect place, string text, float fontSize = 30)
    {
        var now = state.Value;
        return Next(now.buttons, ref now.usedButtons, hasButton: true).Show(place, text, fontSize, Color.White);
    }

    /// <summary>Shows a text from the upper left of its place on.</summary>
    public static void Label(Rect place, string text, float fontSize = 30, Color? color = null)
    {
        var now = state.Value;
        Next(now.labels, ref now.usedLabels, hasButton: false).Show(place, text, fontSize, color ?? Color.Yellow);
    }

    /// <summary>Shows buttons in rows, the chosen one between arrows, and gives the number of the one that is chosen now.</summary>
    public static int Grid(Rect place, int chosen, IReadOnlyList<string> texts, int columns, float fontSize = 30)
    {
        var rows = (texts.Count + columns - 1) / columns;
        var width = place.Width / columns;
        var height = place.Height / rows;
        for (var i = 0; i < texts.Count; i++)
        {
            var cell = Rect.FromSize(place.Min.X + i % columns * width, place.Min.Y + i / columns * height, width - 4, height - 4);
            if (Button(cell, i == chosen ? $"> {texts[i]} <" : texts[i], fontSize))
                chosen = i;
        }

        return chosen;
    }

    /// <summary>Runs the debug-panel hooks and hides the controls that nobody requested.</summary>
    internal static void Refresh(HookList panels)
    {
        var now = state.Value;
        now.usedButtons = now.usedLabels = 0;
        panels.Run(Time.Delta);
        HideFrom(now.buttons, now.usedButtons);
        HideFrom(now.labels, now.usedLabels);
    }

    static DebugControl Next(List<DebugControl> controls, ref int used, bool hasButton)
    {
        if (used == controls.Count)
            controls.Add(new DebugControl(Canvas, hasButton));
        return controls[used++];
    }

    static void HideFrom(List<DebugControl> controls, int first)
    {
        for (var i = first; i < controls.Count; i++)
            controls[i].Hide();
    }

    static Canvas Canvas
    {
        get
        {
            if (state.Value.canvas is { } present)
                return present;

            var owner = new SceneObject("Debug panel");
            owner.MakePersistent();
            var canvas = owner.Add<Canvas>();
            canvas.SortingLayerName = "UI";
            canvas.SortingOrder = int.MaxValue;
            return state.Value.canvas = canvas;
        }
    }
}
