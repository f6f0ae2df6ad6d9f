namespace Content.Pictures;

/// <summary>The settings of a folder's pictures, in its "folder.json"; a picture's own come first.</summary>
public sealed class FolderSettings : PictureSettings
{
    /// <summary>Texels that one pixel of the drawings takes.</summary>
    public float density = 1;
}
