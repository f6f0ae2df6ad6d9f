using Engine;
using Engine.Text;
using Quenlith.Kit;

namespace Quenlith.Match3;

/// <summary>The padlock on a locked booster, with the level that unlocks it.</summary>
public class UnlockSign : Component
{
    /// <summary>Its "%" is replaced by the level's number.</summary>
    public Label levelLabel = null!;

    public void Show(bool isLocked, int unlockLevel)
    {
        Owner.SetActive(isLocked);
        levelLabel.FillIn(unlockLevel);
    }
}
