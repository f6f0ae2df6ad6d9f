using Engine;
using Engine.Drawing;
using Engine.Interface;

namespace Desktop.Gallery;

/// <summary>Buttons that light up, sink and count their clicks in hearts.</summary>
static class ControlsScene
{
    internal static void Build()
    {
        var canvas = Set.AddCanvas(Set.AddCamera());
        var hearts = Set.AddImage(canvas, "Interface/heart", 0, 500, 0, 100, DrawMode.Tiled);
        AddButton(canvas, "buttonRaspberry", 0, 250).Clicked += () => hearts.RectTransform.Size += new System.Numerics.Vector2(100, 0);
        AddButton(canvas, "buttonCream", 0, 50).Clicked += () => hearts.RectTransform.Size = new System.Numerics.Vector2(0, 100);
        AddButton(canvas, "buttonGreen", 0, -150).IsInteractable = false;
    }

    static Button AddButton(Component parent, string sprite, float x, float y)
    {
        var button = Set.AddImage(parent, $"Interface/{sprite}", x, y, 448, 168, DrawMode.Sliced).Owner.Add<Button>();
        button.Look!.pressedSprite = Sprite.Named($"Interface/{sprite}Pressed");
        button.Look.disabledSprite = Sprite.Named("Interface/buttonDisabled");
        return button;
    }
}
