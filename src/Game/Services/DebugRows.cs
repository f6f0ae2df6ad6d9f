using Engine;
using Engine.Debugging;
using Engine.Drawing;

namespace Quenlith.Services;

/// <summary>The rows of a service's debug panel, each placed by its distance from the top as a fraction of the screen's height.</summary>
static class DebugRows
{
    const float Left = 0.1f;
    const float Height = 0.06f;
    const float ButtonWidth = 0.8f;
    const float LabelWidth = 0.4f;
    const float ButtonFontSize = 0.035f;
    const float LabelFontSize = 30;

    static readonly Color yellow = new(1, 0.92f, 0.016f);

    internal static bool Button(float top, string text, float height = Height) =>
        DebugPanel.Button(Row(top, ButtonWidth, height), text, (int)(Screen.Height * ButtonFontSize));

    internal static void Label(float top, string? text) => DebugPanel.Label(Row(top, LabelWidth), text ?? "", LabelFontSize, yellow);

    static Rect Row(float top, float width, float height = Height) =>
        Rect.FromSize(Screen.Width * Left, Screen.Height * top, Screen.Width * width, Screen.Height * height);
}
