namespace Engine.Formats;

/// <summary>How values go from one key to the next.</summary>
public enum KeyEase
{
    Linear = 0,

    /// <summary>Holds until the next key.</summary>
    Stepped = 1,

    /// <summary>Slow at both ends.</summary>
    Smooth = 2,
}
