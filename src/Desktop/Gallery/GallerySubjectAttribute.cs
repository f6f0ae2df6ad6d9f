using Engine;

namespace Desktop.Gallery;

/// <summary>The method builds a small scene about one subject, which the gallery's browser lists with that picture.</summary>
sealed class GallerySubjectAttribute : SceneBuilderAttribute
{
    public GallerySubjectAttribute(string name, string picture) : base(name)
    {
        Picture = picture;
        IsHome = true;
    }

    public string Picture { get; }
}
