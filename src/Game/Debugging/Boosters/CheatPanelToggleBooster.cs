using Engine;
using Modules.Match3;

namespace Quenlith;

/// <summary>The kind of object that a toggle of the <see cref="BoostersCheatPanel"/> stands for.</summary>
public sealed class CheatPanelToggleBooster : Component
{
    [field: Stored]
    public ObjectType ObjectType { get; internal set; } = ObjectType.None;
}
