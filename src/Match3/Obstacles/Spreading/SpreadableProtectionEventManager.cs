using Engine;

namespace Modules.Match3;

/// <summary>Relays the events of a turn to the managers of the spreading layers, in the order of their spread priorities.</summary>
[Single]
public sealed class SpreadableProtectionEventManager : BoardManager
{
    /// <summary>An unsubscribed manager leaves a null until the next compaction, so that it may unsubscribe during iteration.</summary>
    readonly List<SpreadableProtectionManager?> managers = [];

    bool isNeedCompact;

    /// <summary>The subscribed manager of a kind, if there is one.</summary>
    public SpreadableProtectionManager? this[ProtectionType type] => managers.Find(manager => manager?.Logic.ProtectionType == type);

    public void Subscribe(SpreadableProtectionManager manager)
    {
        UnSubscribe(manager);
        TryCompact();
        managers.Insert(managers.FindLastIndex(other => other!.SpreadPriority <= manager.SpreadPriority) + 1, manager);
    }

    public void UnSubscribe(SpreadableProtectionManager manager)
    {
        var index = managers.IndexOf(manager);
        if (index < 0)
            return;

        managers[index] = null;
        isNeedCompact = true;
    }

    /// <summary>Drops the entries of unsubscribed managers.</summary>
    public void TryCompact()
    {
        if (isNeedCompact)
            managers.RemoveAll(static manager => !manager.IsAlive());
        isNeedCompact = false;
    }

    /// <summary>Visits the subscribed managers; the action may unsubscribe any of them.</summary>
    public void ForEachSafe(Action<SpreadableProtectionManager> action)
    {
        TryCompact();
        for (var i = 0; i < managers.Count; i++)
            if (managers[i] is { } manager)
                action(manager);
    }

    protected override void OnEnabled()
    {
        board.PreMatched += OnPreMatched;
        board.MatchManager.Matched += OnMatched;
        TargetManager.ProcessTargets += OnProcessTargets;
    }

    protected override void OnDisabled()
    {
        board.PreMatched -= OnPreMatched;
        board.MatchManager.Matched -= OnMatched;
        TargetManager.ProcessTargets -= OnProcessTargets;
    }

    void OnPreMatched() => ForEachSafe(manager => manager.Board_PreMatched());

    void OnMatched(MatchEventInfo match) => ForEachSafe(manager => manager.MatchManager_Matched(match));

    void OnProcessTargets(TurnState turnState) => ForEachSafe(manager => manager.TargetManager_ProcessTargets(turnState));
}
