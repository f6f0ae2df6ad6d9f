using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>The artifacts of one kind on the board, and the countdown to the next one.</summary>
public sealed class ArtifactData(ArtifactTargetData targetData)
{
    /// <summary>The player's matches left until the next artifact is requested; negative while it is pending.</summary>
    public int Delay { get; set; } = targetData.Delay;

    public ArtifactTargetData TargetData => targetData;

    public List<BoardObject> Artifacts { get; } = [];

    /// <summary>Whether the goal allows another one on the board.</summary>
    public bool HasRoomForMore => Artifacts.Count < targetData.MaxArtifacts && (targetData.Overdraft || Artifacts.Count < targetData.TargetCount);
}
