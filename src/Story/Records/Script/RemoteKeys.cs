namespace Modules.Story;

/// <summary>Keys of the remote configuration, by episode and quality tier. Not used by the game.</summary>
public static class RemoteKeys
{
    public const string Empty = "";
    public const string RuvkEpisode1VeryLow = "ruvk.episode1.verylow";
    public const string RuvkEpisode1Low = "ruvk.episode1.low";
    public const string RuvkEpisode1Medium = "ruvk.episode1.medium";
    public const string RuvkEpisode1High = "ruvk.episode1.high";
    public const string RuvkEpisode2VeryLow = "ruvk.episode2.verylow";
    public const string RuvtEpisode2Low = "ruvk.episode2.low";
    public const string RuvtEpisode2Medium = "ruvk.episode2.medium";
    public const string RuvtEpisode2High = "ruvk.episode2.high";
}
