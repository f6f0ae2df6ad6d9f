namespace Modules.Story;

/// <summary>Marks a state that adds a scene to the recap when it is reached.</summary>
public class KeyStateData
{
    public bool enabled;
    public string? cutscene;

    public KeyStateData() { }

    public KeyStateData(KeyStateData other)
    {
        enabled = other.enabled;
        cutscene = other.cutscene;
    }
}
