using Engine;

namespace Quenlith.Story;

/// <summary>A record for each story, by the name of its script.</summary>
public class StoriesProgressContainer<T> where T : class, new()
{
    [Stored] Dictionary<string, T> progress = [];

    /// <summary>The story's record, created on demand.</summary>
    public T GetStoryDescriptor(string key)
    {
        if (!progress.TryGetValue(key, out var descriptor))
            progress[key] = descriptor = new T();
        return descriptor;
    }

    /// <summary>The story's record, or null. Unlike <see cref="GetStoryDescriptor"/> it creates none.</summary>
    public T? Find(string key) => progress.GetValueOrDefault(key);

    public bool StoryWasPlayed(string key) => progress.ContainsKey(key);

    public void Remove(string key) => progress.Remove(key);

    public void Clear() => progress.Clear();

    public IReadOnlyDictionary<string, T> GetKeys() => progress;
}
