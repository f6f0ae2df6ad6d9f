namespace Engine.Interface;

/// <summary>Toggles of which at most one is on.</summary>
public sealed class ToggleGroup : Component
{
    /// <summary>A click on the one that is on turns it off.</summary>
    public bool allowsNone;

    readonly List<Toggle> toggles = [];

    /// <summary>The one that is on.</summary>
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
