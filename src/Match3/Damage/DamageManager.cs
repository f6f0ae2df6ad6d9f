using Engine;
using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>Turns matches, blasts and tools into hits on cells, and spreads the neighbour damage around what they destroy.</summary>
[Single]
public sealed class DamageManager : BoardManager
{
    /// <summary>The neighbours in the order in which they are struck, each with its side that faces the struck cell.</summary>
    static readonly (Vector2Int Step, Direction FacingSide)[] neighbors =
    [
        (Vector2Int.Left, Direction.Right),
        (Vector2Int.Down, Direction.Up),
        (Vector2Int.Right, Direction.Left),
        (Vector2Int.Up, Direction.Down),
    ];

    /// <summary>The members of the current match that took the hit themselves, not on a layer.</summary>
    readonly List<BoardObject> matchedObjects = new(8);

    // Cached, since it is passed to every struck cell and most never call it.
    readonly Cell.ContentHit hitWithNeighbors;
    readonly Cell.ContentHit hitAlone;

    public DamageManager()
    {
        hitWithNeighbors = (content, cell, damage) => HitContent(content, cell, damage, allowDamageNeighbor: true);
        hitAlone = (content, cell, damage) => HitContent(content, cell, damage, allowDamageNeighbor: false);
    }

    /// <summary>Raised before a cell is damaged; the cell is null for a member of a match that has none.</summary>
    public event Action<Cell?, DamageInfo>? DamageApplying;

    /// <summary>Raised after usual damage has been applied to a cell.</summary>
    public event Action<Cell>? DamageApplied;

    public static void ApplyWallsOnlyDamage(Cell cell, DamageInfo damageSource) => cell.ApplyWallsOnlyDamage(damageSource);

    /// <summary>Applies one match under one damage id: its members, the booster that it makes, then the cells around it.</summary>
    public void ApplyMatchDamage(int boosterCreationAnchorId, BoardObject[] match, MatchType matchType, MatchInitiator initiator, Cell? inputCell)
    {
        var id = DamageInfo.GetNextUniqueId();
        matchedObjects.Clear();
        foreach (var member in match)
            OfferMatchHit(member, match, id);

        var neighborHits = matchedObjects.ConvertAll(member => (member, NeighborMatchHit(member, match, id, initiator)));
        foreach (var member in match)
            if (!matchedObjects.Contains(member))
                member.UpdateProperties();

        if (board.TargetManager.IsSomeObjectTarget(matchedObjects))
            CollectMatch(boosterCreationAnchorId, matchType, inputCell, id);
        else if (!board.BoostersManager.TryCreateBoosterFromMatch(matchedObjects, boosterCreationAnchorId, matchType, inputCell, id, false, null))
            HitMatch(match, id);

        foreach (var (member, damage) in neighborHits)
            TryDamageCloseCells(allowDamageFromEmptyCell: false, member, damage);
    }

    /// <summary>Damages one playable cell. The bonus lock of <paramref name="bonusLockIgnore"/> does not protect its content.</summary>
    public void ApplyUsualDamage(Cell damagedCell, DamageInfo damageInfo, IEntityLocker? bonusLockIgnore, bool allowDamageNeighbor)
    {
        if (!damagedCell.IsActiveAndNotSpawner)
            return;

        DamageApplying?.Invoke(damagedCell, damageInfo);
        damagedCell.ApplyDamage(damageInfo, allowDamageNeighbor ? hitWithNeighbors : hitAlone, bonusLockIgnore);
        DamageApplied?.Invoke(damagedCell);
    }

    /// <summary>Hits an object directly, bypassing its cell and its layers.</summary>
    public void DirectBoardObjectHit(
        BoardObject boardObject, bool isNeedCheckTargets, bool isForcedDamage, IEntityLocker? bonusLockIgnore = null, DamageInfo? damageInfo = null)
    {
        if (!isForcedDamage && !boardObject.IsHittingAvailable(bonusLockIgnore, damageInfo?.damageType ?? DamageType.None))
            return;

        if (!isNeedCheckTargets || !board.TargetManager.TryProcessTarget(boardObject, null, false))
            boardObject.Hit(board, damageInfo);
    }

    /// <summary>Kills an object at once, without a hit, an animation or any check.</summary>
    public void ForceBoardObjectKill(BoardObject boardObject) => boardObject.Kill(board);

    /// <summary>Turns a cell's content into another object; content that serves a goal is collected or destroyed first.</summary>
    public void ReplaceContentWithNew(Cell cell, BoardObjectData newBoardObjectData, bool appearAnimation, Action? onReinited, Action? onCreated)
    {
        if (cell.Content is { } content)
        {
            if (!board.TargetManager.IsTargetCell(cell, false, false))
            {
                content.Init(newBoardObjectData, appearAnimation);
                onReinited?.Invoke();
                return;
            }

            CollectOrDestroy(content, cell);
        }

        board.ObjectsPool.SpawnOn(cell, newBoardObjectData, null, appearAnimation);
        onCreated?.Invoke();
    }

    public void ApplyNeighborDamageFromEmptyCell(Cell cell, DamageInfo info) =>
        NeighborDamageApplying(null, cell, info, canDamageCloseCellsFromEmptyCell: true);

    /// <summary>Runs after an object has taken a damage: its filter records it, and its neighbours are struck under the same id.</summary>
    public void NeighborDamageApplying(BoardObject? boardObject, Cell damagedCell, DamageInfo damageInfo, bool canDamageCloseCellsFromEmptyCell)
    {
        boardObject?.DamageComponent?.OnDamageApplied(boardObject.DamageType, damageInfo);
        var isColorBall = damageInfo.boosterType == BoosterType.Rainbow || damageInfo.type == ObjectType.Lamp;
        TryDamageCloseCells(canDamageCloseCellsFromEmptyCell, boardObject, new DamageInfo
        {
            cell = damagedCell,
            id = damageInfo.id,
            damageType = isColorBall ? DamageType.ColorBallAoe : DamageType.NeighborDestroy,
            color = boardObject?.Color ?? damageInfo.color,
            boosterType = damageInfo.boosterType,
        });
    }

    /// <summary>Strikes the neighbours of the damage's cell within the level part. False when the content is of no kind that does so.</summary>
    public bool TryDamageCloseCells(bool allowDamageFromEmptyCell, BoardObject? cellContent, DamageInfo damageInfo)
    {
        if (damageInfo.cell is not { } cell || !(allowDamageFromEmptyCell || DamagesNeighbors(cellContent)))
            return false;

        foreach (var (step, facingSide) in neighbors)
        {
            var (x, y) = new Vector2Int(cell.X, cell.Y) + step;
            if (!board.IsCellInLevelPart(x, y) || board.GetCell(x, y) is not { } neighbor)
                continue;

            var hit = damageInfo.Clone();
            hit.direction &= facingSide;
            ApplyUsualDamage(neighbor, hit, null, allowDamageNeighbor: true);
        }

        return true;
    }

    static bool DamagesNeighbors(BoardObject? content) => content is { ObjectType: ObjectType.Object or ObjectType.Mail } or { IsBooster: true };

    static DamageInfo MatchHit(BoardObject member, BoardObject[] match, int id) =>
        new() { damageType = DamageType.Match, id = id, color = member.Color, matches = match };

    static DamageInfo NeighborMatchHit(BoardObject member, BoardObject[] match, int id, MatchInitiator initiator) => new()
    {
        cell = member.Cell,
        damageType = DamageType.NeighborMatch,
        id = id,
        color = member.Color,
        matches = match,
        matchInitiator = initiator,
        boosterType = member.IsBooster ? member.UseModule.Booster : BoosterType.None,
    };

    void OfferMatchHit(BoardObject member, BoardObject[] match, int id)
    {
        var damage = MatchHit(member, match, id);
        member.IsMatching = false;
        DamageApplying?.Invoke(member.Cell, damage);
        member.Cell?.ApplyDamage(damage, NoteMatchHit, null);
    }

    void NoteMatchHit(BoardObject struck, Cell cell, DamageInfo damage)
    {
        matchedObjects.Add(struck);
        struck.DamageComponent?.OnDamageApplied(struck.DamageType, damage);
    }

    /// <summary>Handles a match that contains goals: its booster appears at once, and the goal manager deals with the members.</summary>
    void CollectMatch(int anchor, MatchType matchType, Cell? inputCell, int id)
    {
        board.BoostersManager.TryCreateBoosterFromMatch(matchedObjects, anchor, matchType, inputCell, id, true, FireSwappedBooster);
        board.TargetManager.DoProcessTargets(matchedObjects, id, DamageType.Match);

        void FireSwappedBooster()
        {
            if (inputCell?.Content is not { IsBooster: true } booster)
                return;

            matchedObjects.Remove(booster);
            board.TargetManager.DoProcessTargets([booster], id, DamageType.Match);
        }
    }

    void HitMatch(BoardObject[] match, int id)
    {
        for (var i = 0; i < matchedObjects.Count; i++)
        {
            var member = matchedObjects[i];
            var damage = MatchHit(member, match, id);
            damage.type = member.ObjectType;
            damage.boosterType = member.UseModule.Booster;
            member.Hit(board, damage);
        }
    }

    /// <summary>The neighbours are struck once: before an object is collected or killed, while it has its colour, or else after the hit.</summary>
    void HitContent(BoardObject content, Cell cell, DamageInfo damage, bool allowDamageNeighbor)
    {
        var areNeighborsDue = allowDamageNeighbor;
        if (content.UseModule.Enabled || !board.TargetManager.TryProcessTarget(content, StrikeNeighbors, false))
            content.Hit(board, damage, StrikeNeighbors);
        StrikeNeighbors();

        void StrikeNeighbors()
        {
            if (!areNeighborsDue)
                return;

            areNeighborsDue = false;
            NeighborDamageApplying(content, cell, damage, canDamageCloseCellsFromEmptyCell: false);
        }
    }

    void CollectOrDestroy(BoardObject content, Cell cell)
    {
        board.TargetManager.TryProcessTarget(content, null, false);
        if (cell.Content != content)
            return;

        content.Health = Math.Min(content.Health, 1);
        content.Hit(board, null);
    }
}
