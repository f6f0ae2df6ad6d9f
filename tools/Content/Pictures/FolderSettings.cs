namespace Content.Pictures;

/// <summary>The default settings of a folder's pictures, from its "folder.json". A picture's own settings override them.</summary>
public sealed class FolderSettings : PictureSettings
{
    /// <summary>Texels per pixel of the drawings.</summary>
    public float density = 1;
}
