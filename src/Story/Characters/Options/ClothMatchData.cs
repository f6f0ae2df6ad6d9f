namespace Modules.Story;

/// <summary>One rule of a garment against a part or a category.</summary>
public class ClothMatchData<T> : EnumElement<T> where T : struct, Enum
{
    public ClothMatchingType clothMatchingType;

    public ClothMatchData() { }

    public ClothMatchData(ClothMatchData<T> other) : base(other) => clothMatchingType = other.clothMatchingType;
}
