using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Modules.Story;
using Quenlith.Story;

namespace Quenlith;

/// <summary>A story in the menu: its cover, and whether it is locked, waits to be played, is complete or only announced.</summary>
public class UiStoryCell : UiControl
{
    /// <summary>Behind the cover is only what is the cell's first child.</summary>
    const int CoverPlace = 1;

    public SceneObject comingSoonObject = null!;

    /// <summary>The lock, or the sign of a complete story.</summary>
    public SceneObject? stateObject;

    public Image? stateImage;
    public Sprite? completeSprite;

    /// <summary>Tells what the story is about.</summary>
    public Label? descriptionLabel;

    UiCover? coverObject;

    /// <summary>The story can be opened.</summary>
    public new bool IsActive { get; private set; }

    public RectTransform CachedRectTransform => field ??= Get<RectTransform>();

    public StorySettings? StorySettings { get; private set; }

    static DataContainer Progress => SaveManager.Instance.Data;

    public virtual void Initialize(StorySettings storySettings, Vector2 cellSize)
    {
        ShowImmediately();
        StorySettings = storySettings;
        AddCover(storySettings.CoverObject, cellSize);
        descriptionLabel?.Text = storySettings.StoryDescriptions.GetString(StoryLocalizationManager.CurrentLanguage);

        IsActive = !storySettings.AnnouncementStory && IsUnlocked(storySettings);
        var isComplete = IsActive && IsRewarded(storySettings);
        if (isComplete)
            stateImage?.Sprite = completeSprite;
        ShowMark(stateObject, !storySettings.AnnouncementStory && (isComplete || !IsActive));
        ShowMark(comingSoonObject, storySettings.AnnouncementStory);
    }

    /// <summary>It has no story to show now.</summary>
    public virtual void SetInactive() => Owner.SetActive(false);

    void AddCover(UiCover? template, Vector2 cellSize)
    {
        if (coverObject.IsAlive())
            coverObject.Owner.Destroy();
        coverObject = null;
        if (template is null)
            return;

        coverObject = template.Instantiate(Transform);
        coverObject.Transform.SiblingIndex = CoverPlace;
        coverObject.UpdateScaleDynamic(cellSize);
    }

    /// <summary>The first story of a category is open; each other one when the story before was finished and paid out.</summary>
    bool IsUnlocked(StorySettings story)
    {
        if (story.Index == 0)
            return true;

        var previous = StoriesCategoriesSettings.Instance.GetStories(story.Category)?.Find(other => other.Index == story.Index - 1);
        return previous is null ? IsActive : IsFinished(previous) && IsRewarded(previous);
    }

    /// <summary>A story without a record isn't asked for one: that would make one, and it would count as played.</summary>
    static bool IsFinished(StorySettings story) =>
        Progress.StoriesProgress.StoryWasPlayed(story.ProgressName)
        && Floats.AreNearlyEqual(Progress.StoriesProgress.GetStoryDescriptor(story.ProgressName).progress, 1);

    static bool IsRewarded(StorySettings story) =>
        Progress.PermanentStoriesProgress.StoryWasPlayed(story.ProgressName)
        && Progress.PermanentStoriesProgress.GetStoryDescriptor(story.ProgressName).receivedStoryReward;

    static void ShowMark(SceneObject? mark, bool isShown)
    {
        mark?.SetActive(isShown);
        mark?.Transform.SiblingIndex = int.MaxValue;
    }
}
