namespace Engine.Interface;

/// <summary>A component with a preferred size. When that changes it calls <see cref="Layouts.Remeasure"/>.</summary>
public interface IMeasured
{
    /// <summary>The width at which nothing needs to be broken, shrunk or cut off.</summary>
    float PreferredWidth { get; }

    /// <summary>The height that it needs when it gets that width.</summary>
    float PreferredHeightAt(float width);
}
