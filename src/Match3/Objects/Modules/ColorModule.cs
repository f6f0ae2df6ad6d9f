namespace Modules.Match3;

/// <summary>The object's colour and whether it may be matched. Disabling the module forgets the colour.</summary>
public sealed class ColorModule : ObjectModule
{
    static readonly ObjectColor[] colors = Enum.GetValues<ObjectColor>();

    /// <summary>The number of colours without "none".</summary>
    public static int TotalColors => colors.Length - 1;

    /// <summary>None while the module is disabled. Setting a colour enables it, setting None disables it.</summary>
    public ObjectColor Color
    {
        get => Enabled ? field : ObjectColor.None;
        set
        {
            if (field != value)
                Owner.SetDirty();
            field = value;
            Enabled = value != ObjectColor.None;
        }
    } = ObjectColor.None;

    public bool CanBeMatched { get; private set; }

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

    /// <summary>The colour of the cell's content, or one that is on the board when that has none.</summary>
    public static ObjectColor GetSuitableColorFromContent(Board board, Cell cell) =>
        cell.Content is { Color: not ObjectColor.None and var color } ? color : board.GetRandomOnBoardColor(false);

    public void SetCanBeMatched(bool canBeMatched) => CanBeMatched = canBeMatched;

    protected override void OnDisabled() => Color = ObjectColor.None;
}
