using Engine.Drawing;
using Modules.Assets;
using Modules.Story;

namespace Quenlith.Story;

/// <summary>A story as the menu offers it.</summary>
public class StorySettings : Engine.Asset
{
    public LocalizedStringSet StoryNames { get; init; } = new();

    public LocalizedStringSet StoryDescriptions { get; init; } = new();

    /// <summary>The heading of the menu row that begins with this story.</summary>
    public LocalizedStringSet VolumeNames { get; init; } = new();

    public List<string> StoryTags { get; init; } = [];

    public AssetLinkWrapper StoryScript { get; set; }

    /// <summary>The link to the script; null for a story that is only announced.</summary>
    public AssetLink? StoryScriptAssetLink => StoryScript.link;

    public Sprite? ImageCover { get; init; }

    /// <summary>The name of the script, under which the player's progress is kept.</summary>
    public string ProgressName { get; init; } = "";

    /// <summary>The position in the category, from 0.</summary>
    public int Index { get; init; }

    public string Category { get; init; } = "";

    /// <summary>Whether the story is only announced as coming soon and can't be played.</summary>
    public bool AnnouncementStory { get; init; }

    /// <summary>The stars for finishing it the first time; 0 means the default of <see cref="GameSettings"/>.</summary>
    public int StoryReward
    {
        get => field == 0 ? GameSettings.Instance.DefaultStoryReward : field;
        init;
    }

    /// <summary>The remote configuration key of its answer prices.</summary>
    public string RemoteId { get; init; } = "";

    public List<ChoosesSettingDescription> ChoosesDescription { get; init; } = [];

    public List<ResultChoosesSettingsDescription> ResultDescription { get; init; } = [];

    public BubblePreset? BubblePreset { get; init; }

    public TextPreset? TextPreset { get; init; }

    /// <summary>The template of the animated cover in menu cells and popups.</summary>
    public UiCover? CoverObject { get; init; }
}
