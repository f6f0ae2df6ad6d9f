namespace Modules.Match3;

/// <summary>Makes some target cells more or less likely than the others of their priority level.</summary>
public abstract class CustomTargetAimWeight
{
    public abstract bool IsSuitable(Cell cell);

    public abstract float GetWeight(Cell cell);
}
