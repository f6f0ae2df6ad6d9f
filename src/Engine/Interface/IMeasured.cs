namespace Engine.Interface;

/// <summary>
/// Knows how large it would like to be: texts, pictures, rows and columns. When its answer changes it tells
/// <see cref="Layouts.Remeasure"/>, and the layouts around it make room.
/// </summary>
public interface IMeasured
{
    /// <summary>The width at which nothing needs to be broken, shrunk or cut off.</summary>
    float PreferredWidth { get; }

    /// <summary>The height that it needs when it gets that width.</summary>
    float PreferredHeightAt(float width);
}
