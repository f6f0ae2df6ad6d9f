using System.Numerics;
using Engine;
using Engine.Tweens;
using Modules.Collections;
using Modules.Match3.Sounds;

namespace Modules.Match3;

/// <summary>Turns the moves left at a win into boosters: for each a trail flies from the moves counter to a plain piece.</summary>
sealed class EndLevelBoosters(Board board, BoostersManager manager)
{
    const float MaxCurviness = 0.5f;
    const int PathPoints = 20;

    /// <summary>Whether the player has skipped the finale, so that the remaining moves are spent at once.</summary>
    public bool IsSkipped { get; set; }

    /// <summary>Spends the moves, and calls back when the last trail has arrived, or at once when none flies.</summary>
    /// <param name="startTransform">A transform of the interface; the board's camera may have moved away from it.</param>
    public void Generate(int moves, Transform startTransform, Action? callback)
    {
        var cells = ReserveCells(moves);
        for (var i = cells.Count; i < moves; i++)
            SpendMove();

        if (cells.Count == 0)
            callback?.Invoke();
        else
            manager.StartRoutine(GenerateBoosterRoutine(cells, startTransform, callback));
    }

    static void SpendMove() => Match3Manager.Instance.SendEndLevelBoosterGenerated();

    static void Reserve(BoardObject? piece, bool isReserved)
    {
        piece?.IsIndestructible = isReserved;
        piece?.FallModule.IsContinuedFallDenied = isReserved;
    }

    List<Cell> ReserveCells(int count)
    {
        var candidates = new BoostersCellsProvider(board).GetReplaceableCells();
        var chosen = new List<Cell>();
        while (chosen.Count < count && manager.Random.GetRandomObjectFrom(candidates) is { } cell)
        {
            candidates.Remove(cell);
            chosen.Add(cell);
            Reserve(cell.Content, true);
        }
        return chosen;
    }

    IEnumerator<Wait> GenerateBoosterRoutine(List<Cell> cells, Transform startTransform, Action? callback)
    {
        var start = startTransform.Position + Match3Camera.EngineCamera.Transform.Position with { Z = 0 };
        var longestFlight = board.Cells(isLevelPart: true).ToList().Max(cell => Vector3.Distance(start, cell.Transform.Position));
        var arrivals = 0;
        cells.Shuffle();
        foreach (var cell in cells)
        {
            if (IsSkipped)
            {
                Reserve(cell.Content, false);
                SpendMove();
                continue;
            }

            var kind = DrawKind();
            SpawnEndLevelBooster(cell, start, longestFlight, () =>
            {
                Convert(cell.Content, kind);
                if (++arrivals == cells.Count)
                    callback?.Invoke();
                SpendMove();
            });
            yield return Wait.For(manager.endLevelBoostersGenerationDelay);
        }
    }

    static void Convert(BoardObject? piece, ObjectType? kind)
    {
        Reserve(piece, false);
        if (kind is { } booster && piece is { ObjectType: ObjectType.Object, Health: > 0 })
            piece.Init(booster, piece.Color, appearAnimation: true);
    }

    /// <summary>A kind by its weight; null when the manager lists none.</summary>
    ObjectType? DrawKind()
    {
        var kinds = manager.endLevelBoosters;
        var draw = manager.Random.RandomFloat;
        var index = BoostersManager.GenerateSpawnBoostersWeights(kinds).FindIndex(weight => draw < weight);

        // Rounding can leave the last sum below the draw.
        return (index < 0 ? kinds.LastOrDefault() : kinds[index])?.boosterType;
    }

    void SpawnEndLevelBooster(Cell cell, Vector3 start, float longestFlight, Action arrived)
    {
        Match3LevelsManager.Host.PlayAudioClip(SoundsLibrary.SfxType.FinishBoosterAppear);
        cell.LockBonus(manager);

        var end = cell.Transform.Position;
        var seconds = Vector3.Distance(start, end) / longestFlight * BoostersManager.EndLevelCreationDuration;
        var path = Bezier.GetQuadraticCurve(start, end, Chance.Range(-MaxCurviness, MaxCurviness), PathPoints);
        var trail = Visuals.Library[FxType.TrailSpawnEnd, cell.Transform, start - Vector3.UnitY];
        var flight = trail?.Transform.Follow(path, seconds, isSmooth: true).Ease(manager.boostersMovementCurve);
        board.Registered(new Sequence().Append(flight).Call(() =>
        {
            arrived();
            trail?.Find<FxHandler>()?.StopFx(isCleanup: false);
            Visuals.Library.Play(FxType.SpawnEnd, null, end);
            cell.UnlockBonus(manager);
        }));
    }
}
