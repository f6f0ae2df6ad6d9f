using Engine;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>Base of the parts of a level's scene that move when the win sequence reaches its last state.</summary>
public abstract class WinListener : Component
{
    protected abstract void OnWin();

    protected override void OnEnabled() => WinSequence.InstanceIfExist?.OnStateChanging += StateChanging;

    protected override void OnDisabled() => WinSequence.InstanceIfExist?.OnStateChanging -= StateChanging;

    void StateChanging(SequenceState state, Match3Manager match3Manager)
    {
        if (state == SequenceState.Win)
            OnWin();
    }
}
