namespace Modules.Story;

/// <summary>The folders of the resources in which a story finds the things that it names.</summary>
public static class StoryFolders
{
    /// <summary>Places and props.</summary>
    public const string Pictures = "SpriteObjects";

    /// <summary>The skeletons of animated objects.</summary>
    public const string Puppets = "Skeletons";

    /// <summary>The descriptions of particle effects.</summary>
    public const string Effects = "particles";
}
