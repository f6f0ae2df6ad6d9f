namespace Engine.Interface;

/// <summary>A component with a preferred size. When that changes it calls <see cref="Layouts.Remeasure"/>.</summary>
public interface IMeasured
{
    /// <summary>The width that it needs without wrapping, shrinking or clipping.</summary>
    float PreferredWidth { get; }

    /// <summary>The height that it needs at that width.</summary>
    float PreferredHeightAt(float width);
}
