using Engine.Drawing;
using Modules.Assets;
using Modules.Story;

namespace Quenlith.Story;

/// <summary>A story as the menu offers it.</summary>
public class StorySettings : Engine.Asset
{
    public LocalizedStringSet StoryNames { get; init; } = new();

    public LocalizedStringSet StoryDescriptions { get; init; } = new();

    /// <summary>What stands over the row that begins with this story.</summary>
    public LocalizedStringSet VolumeNames { get; init; } = new();

    public List<string> StoryTags { get; init; } = [];

    /// <summary>Leads to the script; none for a story that is only announced.</summary>
    public AssetLink? StoryScriptAssetLink { get; init; }

    public Sprite? ImageCover { get; init; }

    /// <summary>The name of the script, under which the player's progress is kept.</summary>
    public string ProgressName { get; init; } = "";

    /// <summary>The place in the category, from 0.</summary>
    public int Index { get; init; }

    public string Category { get; init; } = "";

    /// <summary>Comes soon, and can't be played.</summary>
    public bool AnnouncementStory { get; init; }

    /// <summary>The stars for finishing it the first time; 0 stands for what the game's settings give.</summary>
    public int StoryReward
    {
        get => field == 0 ? GameSettings.Instance.DefaultStoryReward : field;
        init;
    }

    /// <summary>The key by which prices of its answers can be changed from afar.</summary>
    public string RemoteId { get; init; } = "";

    public List<ChoosesSettingDescription> ChoosesDescription { get; init; } = [];

    public List<ResultChoosesSettingsDescription> ResultDescription { get; init; } = [];

    public BubblePreset? BubblePreset { get; init; }

    public TextPreset? TextPreset { get; init; }

    /// <summary>What is copied wherever the cover is shown, and can fly from there.</summary>
    public UiCover? CoverObject { get; init; }
}
