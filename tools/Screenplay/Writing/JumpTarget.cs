using Modules.Story;

namespace Screenplay;

/// <summary>A scene or a label, which jumps can name before it is written.</summary>
sealed class JumpTarget
{
    readonly List<Action<string>> waiting = [];

    /// <summary>The line that defines it; null while only jumps have named it.</summary>
    internal int? Line { get; set; }

    /// <summary>The first state after it, once there is one.</summary>
    internal string? State { get; private set; }

    /// <summary>The jumps to it so far.</summary>
    internal List<(int Line, SceneData? Scene, Stage Stage)> Jumps { get; } = [];

    internal void Link(Action<string> link)
    {
        if (State is null)
            waiting.Add(link);
        else
            link(State);
    }

    internal void Resolve(string state)
    {
        if (State is not null)
            return;

        State = state;
        waiting.ForEach(link => link(state));
    }
}
