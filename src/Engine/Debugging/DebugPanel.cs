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
    public static bool Button(Rect area, string text, float fontSize = 30)
    {
        var current = state.Value;
        return Next(current.buttons, ref current.usedButtons, hasButton: true).Show(area, text, fontSize, Color.White);
    }

    /// <summary>Shows a text, aligned to the upper left of the area.</summary>
    public static void Label(Rect area, string text, float fontSize = 30, Color? color = null)
    {
        var current = state.Value;
        Next(current.labels, ref current.usedLabels, hasButton: false).Show(area, text, fontSize, color ?? Color.Yellow);
    }

    /// <summary>Shows a grid of buttons with the selected one marked. Returns the index that is selected now.</summary>
    public static int Grid(Rect area, int selected, IReadOnlyList<string> texts, int columns, float fontSize = 30)
    {
        var rows = (texts.Count + columns - 1) / columns;
        var width = area.Width / columns;
        var height = area.Height / rows;
        for (var i = 0; i < texts.Count; i++)
        {
            var cell = Rect.FromSize(area.Min.X + i % columns * width, area.Min.Y + i / columns * height, width - 4, height - 4);
            if (Button(cell, i == selected ? $"> {texts[i]} <" : texts[i], fontSize))
                selected = i;
        }

        return selected;
    }

    /// <summary>Runs the debug-panel hooks and hides the controls that nobody requested.</summary>
    internal static void Refresh(HookList panels)
    {
        var current = state.Value;
        current.usedButtons = current.usedLabels = 0;
        panels.Run(Time.Delta);
        HideFrom(current.buttons, current.usedButtons);
        HideFrom(current.labels, current.usedLabels);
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
            if (state.Value.canvas is { } existing)
                return existing;

            var owner = new SceneObject("Debug panel");
            owner.MakePersistent();
            var canvas = owner.Add<Canvas>();
            canvas.SortingLayerName = "UI";
            canvas.SortingOrder = int.MaxValue;
            return state.Value.canvas = canvas;
        }
    }
}
