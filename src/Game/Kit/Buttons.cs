using Engine;
using Engine.Drawing;
using Engine.Interface;

namespace Quenlith.Kit;

/// <summary>Builds the game's buttons. They play no sound; the click handler does.</summary>
public static class Buttons
{
    /// <summary>A wide text button, named after the last part of its term. The size excludes the shadow.</summary>
    public static Button AddButton(this Component parent, ButtonColor color, string term, float width, float height = 124)
    {
        var face = parent.AddRaised($"Interface/button{color}", width, height);
        var label = color == ButtonColor.Cream ? face.AddText(term, TextSize.Body) : face.AddWhiteText(term, TextSize.Large);
        label.ShrinkToFit(28).Stretched(56).At(0, 6);
        face.Owner.Name = term[(term.LastIndexOf('.') + 1)..];
        return face.WithPress($"Interface/button{color}", "Interface/buttonDisabled");
    }

    /// <summary>A square icon button.</summary>
    public static Button AddSquareButton(this Component parent, ButtonColor color, string icon) => parent.AddSmallButton("square", color, icon);

    /// <summary>A round icon button.</summary>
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
