namespace Modules.Story;

/// <summary>Base of the story records that are looked up by name. Names are case-sensitive.</summary>
public class NamedData
{
    public string? name;

    public NamedData() { }

    public NamedData(NamedData other) => name = other.name;

    public string? Name { get => name; set => name = value; }
}
