/*
 * Taps a debug panel through the real input path and reads it back from the labels in the scene.
 * Asker declares its controls anew in OnDebugPanel, so they vanish soon after it is disabled, and
 * touches no longer hit them.
 */
using System.Numerics;
using Engine.Debugging;
using Engine.Drawing;
using Engine.Text;
using Engine.Touch;

namespace Engine.Tests.Debugging;

public class DebugPanelTest : GameTest
{
    [Fact]
    public void ButtonsAnswerOnceAndVanishWithWhoeverAskedForThem()
    {
        new SceneObject("camera").Add<Camera>();
        var asker = new SceneObject("asker").Add<Asker>();
        Step(2);
        Assert.Equal("one level 1", Shown());

        // Panel rectangles count y from the top, touches from the bottom of a screen 1920 high.
        // The button's middle at 150 is therefore tapped at 1920 - 150.
        Tap(500, 1920 - 150);
        Assert.Equal(1, asker.clicks);
        // The grid spans x 400 to 700 in three columns, so 650 hits the third, index 2.
        Tap(500 + 150, 1920 - 350);
        Assert.Equal("one level 2", Shown());
        Assert.Equal(1, asker.clicks);

        asker.Enabled = false;
        Step(2);
        Assert.Equal("", Shown());
        Assert.Null(Picking.At(new Vector2(500, 1920 - 150)));
    }

    static void Tap(float x, float y)
    {
        Input.Press(new Vector2(x, y));
        Step();
        Input.Lift();
        Step(2);
    }

    /// <summary>
    /// One-letter captions such as those of the grid are left out, as is text with a '&gt;'.
    /// </summary>
    static string Shown() => string.Join(" ", Scenes.FindAll<Label>().Select(label => label.Text)
        .Where(text => !text.Contains('>') && text.Length > 1));

    sealed class Asker : Component
    {
        internal int clicks;
        int level = 1;

        protected override void OnDebugPanel()
        {
            if (DebugPanel.Button(Rect.FromSize(450, 100, 100, 100), "one"))
                clicks++;
            level = DebugPanel.Grid(Rect.FromSize(400, 300, 300, 100), level, ["a", "b", "c"], 3);
            DebugPanel.Label(Rect.FromSize(100, 500, 300, 100), $"level {level}");
        }
    }
}
