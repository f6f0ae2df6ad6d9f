using Engine;

namespace Modules.Match3;

/// <summary>Relays the events of a turn to the managers of the spreading layers, in the order of their spread priorities.</summary>
[Single]
public sealed class SpreadableProtectionEventManager : BoardManager
{
    readonly List<SpreadableProtectionManager> managers = [];

    /// <summary>The manager of a kind; null for a kind that does not spread.</summary>
    public SpreadableProtectionManager? this[ProtectionType type] => managers.Find(manager => manager.Logic.ProtectionType == type);

    /// <summary>The manager hears of turns for as long as it is enabled.</summary>
    public void Subscribe(SpreadableProtectionManager manager) =>
        managers.Insert(managers.FindLastIndex(other => other.Logic.SpreadPriority <= manager.Logic.SpreadPriority) + 1, manager);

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

    void OnPreMatched() => ForEachEnabled(manager => manager.OnPreMatched());

    void OnMatched(MatchEventInfo match) => ForEachEnabled(manager => manager.OnMatched(match));

    void OnProcessTargets(TurnState turnState) => ForEachEnabled(manager => manager.OnProcessTargets(turnState));

    void ForEachEnabled(Action<SpreadableProtectionManager> action)
    {
        foreach (var manager in managers)
            if (manager.Enabled)
                action(manager);
    }
}
