using Engine.Tweens;

namespace Modules.Story;

/// <summary>One tween of a sequence. It ends at what the object's record says.</summary>
public class TweenInfo
{
    public TweenType type;
    public TweenOrder order;
    public Ease curveType;
    public LoopKind loopType;
    public float delay;
    public float duration;
    public int loops = 1;

    /// <summary>Seconds that the state waits beyond the tween.</summary>
    public float interval;

    public TweenInfo() { }

    public TweenInfo(TweenInfo other)
    {
        type = other.type;
        order = other.order;
        curveType = other.curveType;
        loopType = other.loopType;
        delay = other.delay;
        duration = other.duration;
        loops = other.loops;
        interval = other.interval;
    }
}
