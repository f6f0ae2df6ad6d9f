namespace Modules.Story;

/// <summary>The resource folders of the assets that a story names.</summary>
public static class StoryFolders
{
    /// <summary>Backdrops and props.</summary>
    public const string Pictures = "SpriteObjects";

    /// <summary>The skeletons of animated objects.</summary>
    public const string Puppets = "Skeletons";

    /// <summary>The descriptions of particle effects.</summary>
    public const string Effects = "particles";
}
