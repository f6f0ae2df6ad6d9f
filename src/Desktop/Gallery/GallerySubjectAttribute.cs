using Engine;

namespace Desktop.Gallery;

/// <summary>Marks a method that builds a gallery scene, which the browser lists with that picture.</summary>
sealed class GallerySubjectAttribute : SceneBuilderAttribute
{
    public GallerySubjectAttribute(string name, string picture) : base(name)
    {
        Picture = picture;
        IsHome = true;
    }

    public string Picture { get; }
}
