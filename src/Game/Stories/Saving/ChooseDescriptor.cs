namespace Quenlith.Story;

/// <summary>A choice that was made, and of how many.</summary>
public class ChooseDescriptor
{
    public int idChoose;
    public int countOfChoose;
}
