using Engine;
using Engine.Tweens;

namespace Modules.Story;

/// <summary>The tweens that an object plays in a state.</summary>
public class TweenSequenceInfo
{
    public LoopKind loopType;
    public int loops = 1;

    /// <summary>Seconds before the sequence starts.</summary>
    public float interval;

    [Stored] List<TweenInfo> tweenInfo = [];

    public TweenSequenceInfo() { }

    public TweenSequenceInfo(TweenSequenceInfo other)
    {
        loopType = other.loopType;
        loops = other.loops;
        interval = other.interval;
        tweenInfo.CopyFrom(other.tweenInfo, static item => new TweenInfo(item));
    }

    public List<TweenInfo> TweenList => tweenInfo;

    /// <summary>Whether some tween moves, turns or scales the object over time.</summary>
    public bool ContainsMotionTweens =>
        tweenInfo.Exists(tween => tween.type is TweenType.Move or TweenType.Rotate or TweenType.Scale && tween.duration != 0);
}
