using Engine;
using Modules.SceneObjects;
using Modules.Singletons;

namespace Quenlith.Story;

/// <summary>Loads the story scene, starts one story in it, and ends it again. The game manager opens the story screen.</summary>
public class StoriesManager : SingletonComponent<StoriesManager>
{
    BaseStory? currentBaseStory;
    Action? cachedLoadingCallback;
    Routine? startRoutine;

    /// <summary>Null while no story is open.</summary>
    public Scene? CurrentStoryScene { get; private set; }

    /// <summary>The story that is played, or that sent the player into a level; null in the menu.</summary>
    public StorySettings? CachedStorySettings { get; set; }

    /// <summary>The running story, or null.</summary>
    public BaseStory? CurrentBaseStory =>
        currentBaseStory.IsAlive() ? currentBaseStory : currentBaseStory = CurrentStoryScene?.GetObjectInScene<BaseStory>();

    /// <summary>Whether a story has any of the tags. Its own tags are turned to lower case in place.</summary>
    public static bool CheckStoryForTags(List<string> storyTags, string[] tags)
    {
        for (var i = 0; i < storyTags.Count; i++)
            storyTags[i] = storyTags[i].ToLowerInvariant();
        return tags.Any(storyTags.Contains);
    }

    /// <summary>Starts or resumes a story. The callback runs when its first state plays, or when it has failed to start.</summary>
    public void StartStory(StorySettings storySettings, Action? loadingCallback)
    {
        CachedStorySettings = storySettings;
        cachedLoadingCallback = loadingCallback;
        Scenes.WhenLoaded -= OnSceneLoaded;
        Scenes.WhenLoaded += OnSceneLoaded;
        Scenes.Load(ScenesNames.StoryScene);
    }

    /// <summary>Stops and saves the running story and unloads its scene. <see cref="CachedStorySettings"/> stays.</summary>
    public void EndStory()
    {
        startRoutine?.Stop();
        CurrentBaseStory?.StopStory();
        if (CurrentStoryScene is { } scene)
            Scenes.Unload(scene);
        CurrentStoryScene = null;
        currentBaseStory = null;
    }

    /// <summary>
    /// Forgets the progress of a story and of those after it in its category, and saves that at once. Paid answers and rewards stay.
    /// </summary>
    public void ResetStory(StorySettings storySettings)
    {
        var category = StoriesCategoriesSettings.Instance.GetStories(storySettings.Category) ?? [];
        foreach (var story in category.Skip(storySettings.Index))
            RecalledChoices.ForgetProgress(story.ProgressName);
        SaveManager.Instance.SaveData();
    }

    protected override void OnDisabled() => Scenes.WhenLoaded -= OnSceneLoaded;

    void OnSceneLoaded(Scene scene)
    {
        if (currentBaseStory.IsAlive() || scene.Name != ScenesNames.StoryScene)
            return;

        Scenes.WhenLoaded -= OnSceneLoaded;
        CurrentStoryScene = scene;
        StoryAnalytics.SendFirstStoryStart();
        startRoutine = StartRoutine(CurrentBaseStory!.StartStory(CachedStorySettings!, cachedLoadingCallback));
    }
}
