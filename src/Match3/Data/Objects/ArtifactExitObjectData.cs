namespace Modules.Match3.Data;

/// <summary>The edge through which artifacts leave the board: the one towards which things in its cell fall.</summary>
public class ArtifactExitObjectData : BorderObjectData
{
    public ArtifactExitObjectData() { }

    public ArtifactExitObjectData(ArtifactExit exit) : base(exit.DependentCell!) { }
}
