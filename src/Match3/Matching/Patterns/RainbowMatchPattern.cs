using Modules.Match3.PatternCache;

namespace Modules.Match3;

/// <summary>A move that joins a colour ball with a piece beside it, whatever the piece's colour.</summary>
public class RainbowMatchPattern : MatchPattern
{
    /// <summary>Only a colour ball that is free to be swapped counts.</summary>
    public override bool IsCellContentBooster(Cell cell) =>
        cell.Content is { UseModule: { Enabled: true, Booster: BoosterType.Rainbow } }
        && !cell.DenyContentToBeMoved && !cell.DenyContentMatching;

    protected override void CheckRotatedPattern(int x, int y, Board board, List<MatchInfo> matchInfos, CacheProxy cacheProxy)
    {
        if (IsBallAmongPieces(x, y, board, cacheProxy))
            ApplyCheckPatternResult(x, y, board, matchInfos, cacheProxy);
    }

    /// <summary>The swap itself is tested too: a ball behind a wall cannot be moved, and would prevent a dead board's reshuffle.</summary>
    protected override bool DoesRotatedPatternExist(int x, int y, Board board, CacheProxy cacheProxy) =>
        CurrentPatternType == MatchType.BoostersMerge
        && IsBallAmongPieces(x, y, board, cacheProxy)
        && IsMoveAndMatchPointsSuitable(x, y, board);

    bool IsBallAmongPieces(int x, int y, Board board, CacheProxy cacheProxy)
    {
        if (!cacheProxy[x, y].GetIsContentBooster(this) || !IsPatternCellsInLevelPart(x, y, board))
            return false;

        for (var i = 0; i < MaskHeight; i++)
            if (!GetShiftedCache(cacheProxy, x, y, i).GetIsContentSuitable())
                return false;
        return true;
    }
}
