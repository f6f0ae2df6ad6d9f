namespace Modules.Story;

/// <summary>A choice that other stories remember. Two choices are equal if their ids are.</summary>
public class GlobalChoiceData : IEquatable<GlobalChoiceData>
{
    public string id = "";

    public GlobalChoiceData() { }

    public GlobalChoiceData(GlobalChoiceData other)
    {
        id = other.id;
        Chosen = other.Chosen;
    }

    public bool Chosen { get; set; }

    public virtual bool Equals(GlobalChoiceData? other) => other is not null && other.id == id;

    public override bool Equals(object? other) => Equals(other as GlobalChoiceData);

    public override int GetHashCode() => id.GetHashCode();

    public override string ToString() => id;
}
