namespace Engine.Interface;

/// <summary>What a control shows of itself.</summary>
public enum ControlState
{
    Normal,

    /// <summary>The mouse is over it.</summary>
    Highlighted,
    Pressed,

    /// <summary>It doesn't answer.</summary>
    Disabled,
}
