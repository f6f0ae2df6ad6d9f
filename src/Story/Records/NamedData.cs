namespace Modules.Story;

/// <summary>Base of everything in a story that others refer to by its name, which counts letter by letter.</summary>
public class NamedData
{
    public string? name;

    public NamedData() { }

    public NamedData(NamedData other) => name = other.name;

    public string? Name { get => name; set => name = value; }
}
