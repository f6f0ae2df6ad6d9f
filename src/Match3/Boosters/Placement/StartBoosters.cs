using Engine.Tweens;
using Modules.Match3.Sounds;

namespace Modules.Match3;

/// <summary>Turns plain pieces into the boosters that the player has chosen before the level or bought during it.</summary>
sealed class StartBoosters(Board board, BoostersManager manager)
{
    /// <summary>In front of the piece that fades away.</summary>
    const float NewBoosterDepth = -10;

    readonly BoostersCellsProvider boostersCellsProvider = new(board);

    static Match3ExternalManager Host => Match3LevelsManager.Host;

    /// <summary>The sequence that places the boosters one after the other, where the level recommends it.</summary>
    public Sequence SpawnInitialBoostersOnBoard(IEnumerable<InitialBoosterType> types, InitialRocketBoosterMode rocketMode)
    {
        var sequence = new Sequence();
        foreach (var type in types)
            sequence
                .Call(() => ReplaceWithBoosterAtRandomCell(type, rocketMode, SelectBoosterCellMode.EligiblePriority, appearAnimation: false))
                .Wait(BoostersManager.TimeBetweenStartBoosters);
        return sequence;
    }

    /// <summary>Marks a piece and, with input off meanwhile, replaces it a moment later. Without a plain piece nothing happens.</summary>
    public void ReplaceWithBoosterAtRandomCell(
        InitialBoosterType type, InitialRocketBoosterMode rocketMode, SelectBoosterCellMode cellMode, bool appearAnimation)
    {
        if (boostersCellsProvider.GetRandomCellForBooster(cellMode) is not { } cell)
            return;

        Host.PlayAudioClip(SoundsLibrary.SfxType.PreGameBoosterAppear);
        cell.LockBonus(manager);
        Visuals.Library.Play(FxType.SpawnStart, null, cell.Transform.Position);
        Host.InputDisable(manager);
        BoardObjectLogic.CallWithDelay(board, BoostersManager.RandomBoosterCreationDelay, () =>
        {
            cell.UnlockBonus(manager);
            Host.InputEnable(manager);

            // On a board that still moves, the marked piece may be gone by now.
            if (BoostersCellsProvider.HasReplaceablePiece(cell) && cell.Content!.IsHittingAvailable(null, DamageType.None))
                Replace(cell, GetObjectTypeByInitialBoosterType(type, rocketMode), appearAnimation);
            else
                ReplaceWithBoosterAtRandomCell(type, rocketMode, cellMode, appearAnimation);
        });
    }

    void Replace(Cell cell, ObjectType kind, bool appearAnimation)
    {
        var piece = cell.Content!;
        var booster = manager.CreateBooster(cell, kind, kind == ObjectType.ColorBall ? null : piece.Color, appearAnimation);
        booster.Transform.LocalPosition = BoardObject.DefaultPosition with { Z = NewBoosterDepth };
        board.DamageManager.DirectBoardObjectHit(piece, isNeedCheckTargets: false, isForcedDamage: false);
    }

    /// <summary>A free choice of the rocket's axis is drawn for every booster, whatever its kind.</summary>
    ObjectType GetObjectTypeByInitialBoosterType(InitialBoosterType type, InitialRocketBoosterMode rocketMode)
    {
        var isHorizontal = rocketMode == InitialRocketBoosterMode.Any
            ? manager.Random.RandomFloat < 0.5f
            : rocketMode == InitialRocketBoosterMode.OnlyHorizontal;
        return type switch
        {
            InitialBoosterType.VerticalOrHorizontalRocket => isHorizontal ? ObjectType.HorizontalCracker : ObjectType.VerticalCracker,
            InitialBoosterType.Bomb => ObjectType.Bomb,
            InitialBoosterType.ColorBall => ObjectType.ColorBall,
            _ => throw new ArgumentException($"Unknown spawn on board booster type {type}"),
        };
    }
}
