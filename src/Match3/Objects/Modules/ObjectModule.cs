using Engine;

namespace Modules.Match3;

/// <summary>One ability of a board object, as a component beside it. Whether the module is enabled is part of the rules.</summary>
public abstract class ObjectModule : Component
{
    BoardObject? owner;

    /// <summary>The board object on the same scene object, which in turn is <c>Owner.Owner</c>.</summary>
    public new BoardObject Owner => owner ??= Get<BoardObject>();
}
