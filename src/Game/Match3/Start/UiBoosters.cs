/*
 * Makes one slot per listed booster type on start, in list order, by copying the template, so
 * SelectBoosterSlots is empty before that.
 */
using Engine;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>The start popup's row of boosters to take into the level.</summary>
public class UiBoosters : Component
{
    public Transform tutorialHint = null!;

    /// <summary>An inactive slot.</summary>
    public BoosterItem selectBoosterSlotTemplate = null!;

    public Transform selectBoostersSlotTransform = null!;
    public List<InitialBoosterType> initialBoosterTypes = [];

    readonly List<BoosterItem> selectBoosterSlots = [];

    /// <summary>
    /// Each read builds a new array, so changing it leaves the row's own list alone.
    /// </summary>
    public BoosterItem[] SelectBoosterSlots => [.. selectBoosterSlots];

    protected override void OnStarted()
    {
        foreach (var type in initialBoosterTypes)
        {
            var slot = selectBoosterSlotTemplate.Instantiate(Transform);
            slot.Owner.SetActive(true);
            // Initialize also moves the copy under the row's transform.
            slot.Initialize(type, selectBoostersSlotTransform, tutorialHint);
            selectBoosterSlots.Add(slot);
        }
    }
}
