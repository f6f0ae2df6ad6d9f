namespace Engine.Interface;

/// <summary>The visual states of a control.</summary>
public enum ControlState
{
    Normal,

    /// <summary>The mouse is over it.</summary>
    Highlighted,
    Pressed,

    /// <summary>It is not interactable.</summary>
    Disabled,
}
