namespace Engine.Interface;

/// <summary>Gives the parent layout a preferred and a flexible size for this object, overriding its other components.</summary>
[Single]
[Requires(typeof(RectTransform))]
public sealed class LayoutItem : Component
{
    [Stored] float? preferredWidth;
    [Stored] float? preferredHeight;
    [Stored] float flexibleWidth;
    [Stored] float flexibleHeight;
    [Stored] bool isFree;

    public float? PreferredWidth
    {
        get => preferredWidth;
        set => Set(ref preferredWidth, value);
    }

    public float? PreferredHeight
    {
        get => preferredHeight;
        set => Set(ref preferredHeight, value);
    }

    /// <summary>Its weight in sharing the width left after all preferred widths; 0 takes none of it.</summary>
    public float FlexibleWidth
    {
        get => flexibleWidth;
        set => Set(ref flexibleWidth, value);
    }

    /// <summary>Its weight in sharing the leftover height.</summary>
    public float FlexibleHeight
    {
        get => flexibleHeight;
        set => Set(ref flexibleHeight, value);
    }

    /// <summary>Whether the layout ignores this object.</summary>
    public bool IsFree
    {
        get => isFree;
        set => Set(ref isFree, value);
    }

    void Set<T>(ref T field, T value)
    {
        field = value;
        Layouts.Remeasure(Transform);
    }
}
