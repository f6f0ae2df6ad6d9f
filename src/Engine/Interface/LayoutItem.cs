namespace Engine.Interface;

/// <summary>Tells the layout around it how large its object would like to be, before anything else on the object is asked.</summary>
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

    /// <summary>Its share of the width that is left when all have what they would like; 0 for none.</summary>
    public float FlexibleWidth
    {
        get => flexibleWidth;
        set => Set(ref flexibleWidth, value);
    }

    /// <summary>Its share of the height that is left.</summary>
    public float FlexibleHeight
    {
        get => flexibleHeight;
        set => Set(ref flexibleHeight, value);
    }

    /// <summary>The layout leaves it where it is, and leaves no room for it.</summary>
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
