namespace Modules.Match3.PatternCache;

/// <summary>Caches the patterns' queries about one cell until it is discarded.</summary>
public class CellCache(Cell cell)
{
    Property<bool> isContentSuitable;
    Property<bool> isContentBooster;
    Property<ObjectColor?> contentColor;

    public Cell Cell { get; } = cell;

    public bool GetIsContentSuitable()
    {
        if (!isContentSuitable.IsSet)
            isContentSuitable.Set(MatchPattern.IsCellContentSuitable(Cell));
        return isContentSuitable.Get;
    }

    public bool GetIsContentBooster(MatchPattern pattern)
    {
        if (!isContentBooster.IsSet)
            isContentBooster.Set(pattern.IsCellContentBooster(Cell));
        return isContentBooster.Get;
    }

    /// <summary>The colour of a content that is matchable or a booster; null for any other, and for one without a colour.</summary>
    public ObjectColor? GetContentColor(MatchPattern pattern)
    {
        if (!contentColor.IsSet)
        {
            var hasColor = (GetIsContentSuitable() || GetIsContentBooster(pattern)) && Cell.Content!.ColorModule.Enabled;
            contentColor.Set(hasColor ? Cell.Content!.Color : null);
        }
        return contentColor.Get;
    }

    public static bool IsSameColors(MatchPattern pattern, CellCache a, CellCache b) =>
        a.GetContentColor(pattern) is { } color && color == b.GetContentColor(pattern);

    public void Discard()
    {
        isContentSuitable.Discard();
        isContentBooster.Discard();
        contentColor.Discard();
    }

    /// <summary>A value that is valid from being set until it is discarded.</summary>
    struct Property<T>
    {
        public T Get { get; private set; }

        public bool IsSet { get; private set; }

        public void Set(T value)
        {
            Get = value;
            IsSet = true;
        }

        public void Discard() => IsSet = false;
    }
}
