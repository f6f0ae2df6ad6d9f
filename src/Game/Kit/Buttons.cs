using Engine;
using Engine.Drawing;
using Engine.Interface;

namespace Quenlith.Kit;

/// <summary>Buttons that sink when pressed. They are silent: whoever answers the click plays its sound.</summary>
public static class Buttons
{
    /// <summary>A wide button with a text, named by the end of its term. The size is that of its body.</summary>
    public static Button AddButton(this Component parent, ButtonColor color, string term, float width, float height = 124)
    {
        var face = parent.AddRaised($"Interface/button{color}", width, height);
        var label = color == ButtonColor.Cream ? face.AddText(term, TextSize.Body) : face.AddWhiteText(term, TextSize.Large);
        label.ShrinkToFit(28).Stretched(56).At(0, 6);
        face.Owner.Name = term[(term.LastIndexOf('.') + 1)..];
        return face.WithPress($"Interface/button{color}", "Interface/buttonDisabled");
    }

    /// <summary>A square button with one sign.</summary>
    public static Button AddSquareButton(this Component parent, ButtonColor color, string icon) => parent.AddSmallButton("square", color, icon);

    /// <summary>A round button with one sign.</summary>
    public static Button AddRoundButton(this Component parent, ButtonColor color, string icon) => parent.AddSmallButton("round", color, icon);

    static Button AddSmallButton(this Component parent, string shape, ButtonColor color, string icon)
    {
        var face = parent.AddPicture($"Interface/{shape}{color}");
        face.AddPicture($"Interface/{icon}").At(0, 5);
        return face.WithPress($"Interface/{shape}{color}", $"Interface/{shape}Disabled");
    }

    static Button WithPress(this Image face, string sprite, string disabledSprite)
    {
        face.catchesTouches = true;
        var button = face.Owner.Add<Button>();
        button.Style!.pressedSprite = Sprite.Named(sprite + "Pressed");
        button.Style.disabledSprite = Sprite.Named(disabledSprite);
        return button;
    }
}
