using Engine;

namespace Modules.Match3;

/// <summary>Lets every candle that was not hit during a turn grow back by one health.</summary>
[Single]
public sealed class HealthRegenerationManager : BoardManager
{
    readonly HashSet<BoardObject> regeneratables = [];
    readonly HashSet<BoardObject> exceptions = [];
    bool isTurnInProcess = true;

    public static bool IsHealthRegeneratable(BoardObject boardObject) => boardObject.ObjectType == ObjectType.Candle;

    public void Init(List<BoardObject> boardObjects)
    {
        regeneratables.UnionWith(boardObjects);
        board.TurnEnded += OnTurnEnded;
        board.TurnInterrupted += Regenerate;
        Match3Manager.Instance.MovesLeftChanged += OnMovesLeftChanged;
    }

    /// <summary>Marks a candle as hit, so that it does not grow back after this turn.</summary>
    public void SkipRegeneration(BoardObject candle) => exceptions.Add(candle);

    protected override void OnEnabled()
    {
        board.ObjectsPool.BoardObjectKilled += OnKilled;
        board.SpawnManager.Spawned += OnSpawned;
        CandleObjectLogic.CandlePreDamage += SkipRegeneration;
    }

    protected override void OnDisabled()
    {
        board.ObjectsPool.BoardObjectKilled -= OnKilled;
        board.SpawnManager.Spawned -= OnSpawned;
        CandleObjectLogic.CandlePreDamage -= SkipRegeneration;
        board.TurnEnded -= OnTurnEnded;
        board.TurnInterrupted -= Regenerate;
        if (Match3Manager.InstanceIfExist is { } session)
            session.MovesLeftChanged -= OnMovesLeftChanged;
    }

    void OnSpawned(BoardObject boardObject)
    {
        if (IsHealthRegeneratable(boardObject))
            regeneratables.Add(boardObject);
    }

    void OnKilled(BoardObject boardObject)
    {
        regeneratables.Remove(boardObject);
        exceptions.Remove(boardObject);
    }

    void OnMovesLeftChanged(int movesLeft, bool isIncreased) => isTurnInProcess |= !isIncreased;

    void OnTurnEnded(bool isFakeTurn)
    {
        if (isTurnInProcess)
            Regenerate();
    }

    void Regenerate()
    {
        foreach (var candle in regeneratables)
            if (!exceptions.Contains(candle))
                candle.VisualComponent.ProcessIncreaseHealth();
        exceptions.Clear();
        isTurnInProcess = false;
    }
}
