using Engine;
using Engine.Drawing;
using Engine.Interface;

namespace Quenlith.Kit;

/// <summary>Pictures, frames and areas. Only what is told to catch touches does.</summary>
public static class Pictures
{
    /// <summary>The room for the shadow that raised parts have on each side of their body.</summary>
    const float ShadowRoom = 24;

    /// <summary>A rectangle that shows nothing and holds others.</summary>
    public static RectTransform AddGroup(this Component parent, string name) => parent.Owner.AddChild(name).Add<RectTransform>().At(0, 0);

    /// <summary>A picture in the size that it was drawn in, held at its pivot.</summary>
    public static Image AddPicture(this Component parent, string sprite)
    {
        var image = parent.AddImage(sprite);
        image.Pivoted(image.Sprite!.Pivot).SetNativeSize();
        return image;
    }

    /// <summary>A frame that is stretched without its rim: a well, a plate, a ribbon.</summary>
    public static Image AddFrame(this Component parent, string sprite, float width, float height)
    {
        var image = parent.AddImage(sprite).Sized(width, height);
        image.DrawMode = DrawMode.Sliced;
        return image;
    }

    /// <summary>A frame with a shadow: a panel, a button, a counter. The size is that of its body.</summary>
    public static Image AddRaised(this Component parent, string sprite, float width, float height) =>
        parent.AddFrame(sprite, width + 2 * ShadowRoom, height + 2 * ShadowRoom);

    /// <summary>A plain area of a colour.</summary>
    public static Image AddArea(this Component parent, string name, Color color)
    {
        var image = parent.Owner.AddChild(name).Add<Image>().At(0, 0);
        image.Color = color;
        image.catchesTouches = false;
        return image;
    }

    /// <summary>Keeps touches from what lies behind.</summary>
    public static T CatchingTouches<T>(this T graphic) where T : Graphic
    {
        graphic.catchesTouches = true;
        return graphic;
    }

    static Image AddImage(this Component parent, string sprite)
    {
        var image = parent.AddArea(sprite[(sprite.LastIndexOf('/') + 1)..], Color.White);
        image.Sprite = Sprite.Named(sprite);
        return image;
    }
}
