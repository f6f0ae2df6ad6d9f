namespace Quenlith.Match3;

/// <summary>Hits at its clip's moment of impact, and leaves its effects on the cell.</summary>
public class HammerBoosterAnimation : BoosterAnimation
{
    protected override void EventHandler_Hit()
    {
        Strike();
        foreach (var effect in IdleEffects)
            Place(effect);
    }
}
