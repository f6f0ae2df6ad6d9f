namespace Quenlith.Story;

/// <summary>A choice that was made, and the number of answers that were offered.</summary>
public class ChooseDescriptor
{
    public int idChoose;
    public int countOfChoose;
}
