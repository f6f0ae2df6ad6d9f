/*
 * Holds a story's catalogue entry: its file name, category, reward, choices, results and localized
 * titles. Simple values are public fields, while lists and text sets sit in private fields behind
 * getters. The copy constructor builds an independent entry, leaning on the list helper and the
 * nested records' own copy constructors.
 */
using Engine;

namespace Modules.Story;

/// <summary>A story's catalogue data as authored. The game reads only the first state; the menu has its own catalogue.</summary>
public class StorySettingsData
{
    public string storyFileName = "";
    public int storyIndex;
    public string storyCategory = "";

    /// <summary>Where a story without saved progress starts.</summary>
    public string firstStoryState = "";

    public string bubblePresetName = "";
    public string textPresetName = "";
    public int storyReward;
    public string remoteId = "";
    [Stored] List<string> tags = [];
    public string coverImagePath = "";
    public bool announcementStory;
    [Stored] List<ChoosesSettingDescription> choosesDescription = [];
    [Stored] List<ResultChoosesSettingsDescription> resultsDescription = [];
    [Stored] LocalizedStringSet volumeNames = new();
    [Stored] LocalizedStringSet storyNames = new();
    [Stored] LocalizedStringSet storyDescriptions = new();

    public StorySettingsData() { }

    /// <summary>
    /// Copies field by field, so a new field must be added here too, or copies will keep its
    /// default.
    /// </summary>
    public StorySettingsData(StorySettingsData other)
    {
        storyFileName = other.storyFileName;
        storyIndex = other.storyIndex;
        storyCategory = other.storyCategory;
        firstStoryState = other.firstStoryState;
        bubblePresetName = other.bubblePresetName;
        textPresetName = other.textPresetName;
        storyReward = other.storyReward;
        remoteId = other.remoteId;
        // Strings are immutable, so a new list over the same strings is enough to separate the
        // copies.
        tags = [.. other.tags];
        coverImagePath = other.coverImagePath;
        announcementStory = other.announcementStory;
        // These records can be changed in place, so each is cloned; sharing them would let an edit
        // to one entry show up in the other.
        choosesDescription.CopyFrom(other.choosesDescription, static item => new ChoosesSettingDescription(item));
        resultsDescription.CopyFrom(other.resultsDescription, static item => new ResultChoosesSettingsDescription(item));
        volumeNames = new LocalizedStringSet(other.volumeNames);
        storyNames = new LocalizedStringSet(other.storyNames);
        storyDescriptions = new LocalizedStringSet(other.storyDescriptions);
    }

    /// <summary>
    /// Returns the live list, so adding or removing here changes this entry.
    /// </summary>
    public List<string> Tags => tags;

    public List<ChoosesSettingDescription> ChoosesDescription => choosesDescription;

    public List<ResultChoosesSettingsDescription> ResultsDescription => resultsDescription;

    public LocalizedStringSet VolumeNames => volumeNames;

    public LocalizedStringSet StoryNames => storyNames;

    public LocalizedStringSet StoryDescriptions => storyDescriptions;
}
