using Engine;
using Modules.Match3;

namespace Quenlith;

/// <summary>The colour that a toggle of the <see cref="BoostersCheatPanel"/> stands for.</summary>
public sealed class CheatPanelToggleColor : Component
{
    [field: Stored]
    public ObjectColor ObjectColor { get; internal set; } = ObjectColor.None;
}
