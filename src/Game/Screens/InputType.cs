namespace Quenlith;

/// <summary>The kinds of input that can be locked.</summary>
[Flags]
public enum InputType : byte
{
    None = 0,

    /// <summary>Buttons and all else in the interface.</summary>
    EngineInput = 1,

    /// <summary>Taps, presses and drags on things in the world.</summary>
    GestureInput = 2,
    Any = 3,
}
