using Engine;

namespace Desktop.Gallery;

/// <summary>Small demo scenes, one per subject, and a browser that lists them.</summary>
public static class GalleryScenes
{
    public const string Browser = "Gallery";

    /// <summary>In alphabetical order.</summary>
    internal static IEnumerable<GallerySubjectAttribute> Subjects =>
        Builders.In<GallerySubjectAttribute>(typeof(GalleryScenes).Assembly).OrderBy(subject => subject.Name, StringComparer.Ordinal);

    public static IEnumerable<string> Names => Subjects.Select(subject => subject.Name).Prepend(Browser);

    public static void Register()
    {
        Scenes.Register(Browser, BrowserScene.Build);
        Builders.RegisterAll(typeof(GalleryScenes).Assembly);
    }
}
