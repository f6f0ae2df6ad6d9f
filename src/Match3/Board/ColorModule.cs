namespace Modules.Match3;

/// <summary>The colours of pieces: how many there are, their names, and one by chance.</summary>
public static class ColorModule
{
    static readonly ObjectColor[] colors = Enum.GetValues<ObjectColor>();

    /// <summary>The number of colours without "none".</summary>
    public static int TotalColors => colors.Length - 1;

    /// <summary>The name of the skin that shows the colour.</summary>
    public static string GetColorString(ObjectColor color) => color switch
    {
        ObjectColor.Yellow => "yellow",
        ObjectColor.Green => "green",
        ObjectColor.Red => "red",
        ObjectColor.Blue => "blue",
        ObjectColor.Violet => "violet",
        ObjectColor.Orange => "orange",
        ObjectColor.DarkBlue => "dark-blue",
        _ => "colorless",
    };

    /// <summary>A colour drawn from the level's stream.</summary>
    public static ObjectColor GetRandomColor(bool includeNone) =>
        colors[Match3LevelsManager.Instance.RandomRange(0, includeNone ? colors.Length : TotalColors)];
}
