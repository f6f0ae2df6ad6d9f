namespace Engine;

/// <summary>The hooks that are called only on the components that override them.</summary>
[Flags]
enum Hook
{
    None = 0,
    Started = 1,
    Frame = 2,
    FixedStep = 4,
    AfterFrame = 8,
    Visibility = 16,
    Pause = 32,
    Focus = 64,
    Quit = 128,
    DebugPanel = 256,

    /// <summary>The hooks that require the started hook to have run.</summary>
    Timed = Started | Frame | FixedStep | AfterFrame,
}
