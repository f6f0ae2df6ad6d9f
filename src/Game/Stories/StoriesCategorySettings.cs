namespace Quenlith.Story;

/// <summary>One category with its stories, as the catalogue is written.</summary>
public sealed record StoriesCategorySettings(string CategoryName, List<StorySettings> StoriesSettings);
