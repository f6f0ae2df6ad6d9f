using Engine;
using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>Asks for new artifacts as the player makes matches, and reports those that have reached an exit.</summary>
[Single]
public sealed class ArtifactsManager : BoardManager
{
    readonly OrderedDictionary<ObjectType, ArtifactData> artifactsData = [];

    /// <summary>Raised when an artifact has reached an exit cell.</summary>
    public event Action<BoardObject>? ArtifactDropped;

    /// <summary>Raised to request a new artifact of a kind; the callback receives it when it has spawned.</summary>
    public event Action<ObjectType, Action<BoardObject>>? RequestArtifact;

    /// <summary>Marks the exit cells and registers the board's artifacts. Of two goals for one kind, the first applies.</summary>
    public void Init(List<ArtifactTargetData> data)
    {
        foreach (var goal in data)
            artifactsData.TryAdd(goal.ObjectType, new ArtifactData(goal));

        foreach (var cell in board.Cells())
        {
            if (!cell.IsActive)
                continue;

            cell.IsBottom = cell.GetCellObjectForType(cell.GravitationDirection)?.BorderObject is ArtifactExit;
            if (cell is not { IsSlaveCell: false, Content: { IsArtifactKind: true } artifact })
                continue;

            if (artifactsData.ContainsKey(artifact.ObjectType))
                AddArtifact(artifact);
            else
                board.DamageManager.DirectBoardObjectHit(artifact, isNeedCheckTargets: false, isForcedDamage: true);
        }
    }

    /// <summary>Watches an artifact from now on, and restarts the countdown of its kind.</summary>
    public void AddArtifact(BoardObject artifact)
    {
        if (!artifactsData.TryGetValue(artifact.ObjectType, out var kind))
            return;

        kind.Artifacts.Add(artifact);
        kind.Delay = kind.TargetData.Delay;
        artifact.FallModule.FinishedFall += OnFinishedFall;
    }

    /// <summary>Drops a watched artifact that has reached an exit.</summary>
    public void TryProcessArtifactTransPosition(BoardObject? artifact)
    {
        if (artifact is null)
            return;

        if (artifact.Cell is not { } cell || ArtifactDropped is null)
        {
            if (Release(artifact))
                board.DamageManager.DirectBoardObjectHit(artifact, isNeedCheckTargets: false, isForcedDamage: false);
        }
        else if (HasReachedExit(artifact, cell) && Release(artifact))
        {
            ArtifactDropped(artifact);
        }
    }

    protected override void OnEnabled()
    {
        board.MatchManager.Matched += OnMatched;
        board.MatchManager.MatchedSwapFinished += OnMatchedSwapFinished;
        BoardObject.PreKill += OnPreKill;
    }

    protected override void OnDisabled()
    {
        board.MatchManager.Matched -= OnMatched;
        board.MatchManager.MatchedSwapFinished -= OnMatchedSwapFinished;
        BoardObject.PreKill -= OnPreKill;
    }

    /// <summary>A big artifact goes as soon as one of its cells is an exit; a small one must have come to rest.</summary>
    static bool HasReachedExit(BoardObject artifact, Cell cell) =>
        artifact.BigObjectComponent?.BigObjectCells.Exists(covered => covered.IsBottom)
        ?? cell.IsBottom && !artifact.FallModule.IsFalling && !artifact.MoveModule.IsBusy;

    /// <summary>Stops watching an object; false when it was not watched.</summary>
    bool Release(BoardObject artifact)
    {
        if (!artifactsData.TryGetValue(artifact.ObjectType, out var kind) || !kind.Artifacts.Remove(artifact))
            return false;

        artifact.FallModule.FinishedFall -= OnFinishedFall;
        return true;
    }

    /// <summary>Cascades do not count.</summary>
    void OnMatched(MatchEventInfo match)
    {
        if (match.inputCell is null)
            return;

        foreach (var (type, kind) in artifactsData)
            if (kind.HasRoomForMore && kind.Delay-- == 0)
                RequestArtifact?.Invoke(type, AddArtifact);
    }

    void OnMatchedSwapFinished(Cell source, Cell target)
    {
        TryProcessArtifactTransPosition(source.Content);
        TryProcessArtifactTransPosition(target.Content);
    }

    void OnFinishedFall(FallModule fall) => TryProcessArtifactTransPosition(fall.Owner);

    /// <summary>An artifact that is destroyed on its way frees a slot for another.</summary>
    void OnPreKill(BoardObject killed) => Release(killed);
}
