namespace Engine.Tweens;

/// <summary>What the next pass of a looping tween does. The numbers are stored.</summary>
public enum LoopKind
{
    /// <summary>Starts again where the first one started.</summary>
    Restart = 0,

    /// <summary>Goes back the same way.</summary>
    Yoyo = 1,

    /// <summary>Goes on from where the last one ended.</summary>
    Incremental = 2,
}
