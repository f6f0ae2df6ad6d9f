using Engine;

namespace Modules.Match3;

/// <summary>Base of the components on the board's object to which it delegates its rules. Overrides of the created hook call the base.</summary>
public abstract class BoardManager : Component
{
    protected Board board = null!;

    protected override void OnCreated() => board ??= Get<Board>();
}
