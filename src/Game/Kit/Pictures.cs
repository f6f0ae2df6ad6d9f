using Engine;
using Engine.Drawing;
using Engine.Interface;

namespace Quenlith.Kit;

/// <summary>Builds images, frames and colour areas. None of them catches touches by default.</summary>
public static class Pictures
{
    /// <summary>The margin for the drop shadow on each side of a raised sprite.</summary>
    const float ShadowMargin = 24;

    /// <summary>An empty container rectangle.</summary>
    public static RectTransform AddGroup(this Component parent, string name) => parent.Owner.AddChild(name).Add<RectTransform>().At(0, 0);

    /// <summary>An image with its sprite's native size and pivot.</summary>
    public static Image AddPicture(this Component parent, string sprite)
    {
        var image = parent.AddImage(sprite);
        image.Pivoted(image.Sprite!.Pivot).SetNativeSize();
        return image;
    }

    /// <summary>A nine-sliced image, such as a well, a plate or a ribbon.</summary>
    public static Image AddFrame(this Component parent, string sprite, float width, float height)
    {
        var image = parent.AddImage(sprite).Sized(width, height);
        image.DrawMode = DrawMode.Sliced;
        return image;
    }

    /// <summary>A nine-sliced image with a drop shadow, such as a panel or a button. The size excludes the shadow.</summary>
    public static Image AddRaised(this Component parent, string sprite, float width, float height) =>
        parent.AddFrame(sprite, width + 2 * ShadowMargin, height + 2 * ShadowMargin);

    /// <summary>A rectangle of solid colour.</summary>
    public static Image AddArea(this Component parent, string name, Color color)
    {
        var image = parent.Owner.AddChild(name).Add<Image>().At(0, 0);
        image.Color = color;
        image.catchesTouches = false;
        return image;
    }

    /// <summary>Makes the graphic a hit-test target, which blocks touches to what lies behind.</summary>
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
