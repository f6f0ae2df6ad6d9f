using Engine;

namespace Modules.Match3;

/// <summary>Opens the closed safes and closes the open ones at the end of every turn. Chains keep a safe as it is.</summary>
[Single]
public sealed class SafeDiamondManager : BoardManager
{
    const int OpenHealth = 1;
    const int ClosedHealth = 2;

    /// <summary>Each safe with what it lies on.</summary>
    readonly Dictionary<Protection, ProtectableObject> diamondSafes = [];

    // The first turn end is only the settling after the level's start.
    bool isFirstTurn = true;

    public void Init(List<ProtectableObject> carriers) => carriers.ForEach(AddSafe);

    protected override void OnEnabled()
    {
        board.TurnEnded += Board_TurnEnded;
        board.SpawnManager.Spawned += SpawnManager_Spawned;
    }

    protected override void OnDisabled()
    {
        board.TurnEnded -= Board_TurnEnded;
        board.SpawnManager.Spawned -= SpawnManager_Spawned;
    }

    void AddSafe(ProtectableObject carrier)
    {
        if (carrier.GetProtection(ProtectionType.Safe) is { } safe && diamondSafes.TryAdd(safe, carrier))
            safe.Destroyed += Protection_OnDestroyed;
    }

    void SpawnManager_Spawned(BoardObject boardObject)
    {
        if (boardObject.ObjectType == ObjectType.Diamond)
            AddSafe(boardObject);
    }

    void Protection_OnDestroyed(Protection safe, IEntityLocker? bonusLockIgnore) => diamondSafes.Remove(safe);

    void Board_TurnEnded(bool isFakeTurn) => TurnEndProcess();

    void TurnEndProcess()
    {
        if (isFirstTurn)
        {
            isFirstTurn = false;
            return;
        }

        foreach (var (safe, carrier) in diamondSafes)
            if (safe.IsAlive() && !carrier.HasProtection(ProtectionType.Chains))
                safe.SetHealth(safe.Health == OpenHealth ? ClosedHealth : OpenHealth, null);
    }
}
