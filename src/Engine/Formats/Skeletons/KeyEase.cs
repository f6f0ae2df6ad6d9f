namespace Engine.Formats;

/// <summary>The interpolation between two keys.</summary>
public enum KeyEase
{
    Linear = 0,

    /// <summary>Holds until the next key.</summary>
    Stepped = 1,

    /// <summary>Slow at both ends.</summary>
    Smooth = 2,
}
