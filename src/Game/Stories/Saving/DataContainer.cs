using Engine;
using Modules.Story;

namespace Quenlith.Story;

/// <summary>The player's progress in all stories.</summary>
public class DataContainer
{
    [Stored] bool isFirstStart = true;
    [Stored] CharacterData? mainCharacterData;
    [Stored] StoriesProgressContainer<StoryDescriptor> storiesProgress = new();
    [Stored] StoriesProgressContainer<PermanentStoryDescriptor> permanentStoriesProgress = new();

    /// <summary>
    /// The guided first run is in progress: the game opens with a story, and each story leads straight into the next.
    /// </summary>
    public bool IsFirstStart { get => isFirstStart; set => isFirstStart = value; }

    /// <summary>The heroine's look; null until a story has dressed her.</summary>
    public CharacterData? MainCharacterData { get => mainCharacterData; set => mainCharacterData = value; }

    /// <summary>The resumable progress of each story.</summary>
    public StoriesProgressContainer<StoryDescriptor> StoriesProgress => storiesProgress;

    /// <summary>The progress of each story that survives a replay.</summary>
    public StoriesProgressContainer<PermanentStoryDescriptor> PermanentStoriesProgress => permanentStoriesProgress;

    /// <summary>Whether the story was started, and not only looked at.</summary>
    public bool IsBegun(StorySettings story) => !string.IsNullOrEmpty(storiesProgress.Find(story.ProgressName)?.stateName);

    /// <summary>How much of a story has been read, from 0 to 1.</summary>
    public float ProgressOf(StorySettings story) => storiesProgress.Find(story.ProgressName)?.progress ?? 0;

    public bool IsRewarded(StorySettings story) => permanentStoriesProgress.Find(story.ProgressName) is { receivedStoryReward: true };

    /// <summary>The story stands at an ending and has paid its reward.</summary>
    public bool IsCompleted(StorySettings story) => Floats.AreNearlyEqual(ProgressOf(story), 1) && IsRewarded(story);

    /// <summary>Whether the choice was made in any story.</summary>
    public bool ChoiceWasSelected(GlobalChoiceData data) =>
        storiesProgress.GetKeys().Values.Any(story => story.GlobalChoices.Contains(data));
}
