namespace Modules.Match3;

/// <summary>The states that an animated entity can play; its settings map each to an animation of its skeleton.</summary>
public enum AnimationType : ushort
{
    None = 0,
    Idle = 1,
    StartFalling = 100,
    FallingIdle = 101,
    EndFalling = 102,
    Hit = 200,
    Appear = 300,
    Tap = 601,
    ActivationStart = 700,
    ActivationIdle = 701,
}
