using Engine;

namespace Modules.Match3;

/// <summary>A manager that acts at a fixed period. The overshoot of a period is dropped.</summary>
public class TickBoardManager : BoardManager, ILiveUpdate
{
    public const float DefaultTickTime = 1;

    float timer;

    /// <summary>Seconds between two ticks.</summary>
    public virtual float TickTime => DefaultTickTime;

    public virtual void LiveUpdate()
    {
        timer -= Time.Delta;
        if (timer <= 0)
            TickExecute();
    }

    /// <summary>Overrides do their periodic work and then call the base, which starts the next period.</summary>
    public virtual bool TickExecute()
    {
        ResetLifeTimer();
        return true;
    }

    public void ResetLifeTimer() => timer = TickTime;

    protected override void OnEnabled() => ResetLifeTimer();
}
