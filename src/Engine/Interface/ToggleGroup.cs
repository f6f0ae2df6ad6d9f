namespace Engine.Interface;

/// <summary>Toggles of which at most one is on.</summary>
public sealed class ToggleGroup : Component
{
    /// <summary>Whether a click can turn the selected toggle off.</summary>
    public bool allowsNone;

    readonly List<Toggle> toggles = [];

    /// <summary>The toggle that is on, or null.</summary>
    public Toggle? Chosen => toggles.Find(static toggle => toggle.IsOn);

    public void SwitchAllOff() => SwitchOffOthers(null);

    internal void Add(Toggle toggle)
    {
        Remove(toggle);
        toggles.Add(toggle);
    }

    internal void Remove(Toggle toggle) => toggles.Remove(toggle);

    internal void SwitchOffOthers(Toggle? chosen)
    {
        foreach (var toggle in toggles.ToArray())
            if (toggle != chosen)
                toggle.IsOn = false;
    }
}
