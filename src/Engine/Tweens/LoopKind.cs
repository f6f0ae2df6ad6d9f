namespace Engine.Tweens;

/// <summary>What the next pass of a looping tween does. The numbers are stored.</summary>
public enum LoopKind
{
    /// <summary>Starts again where the first one started.</summary>
    Restart = 0,

    /// <summary>Plays backwards in every second loop.</summary>
    Yoyo = 1,

    /// <summary>Continues from where the last loop ended.</summary>
    Incremental = 2,
}
