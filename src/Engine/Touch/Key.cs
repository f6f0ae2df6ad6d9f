namespace Engine.Touch;

/// <summary>The keys that mean something beside the characters they type.</summary>
public enum Key
{
    /// <summary>The back key.</summary>
    Escape,
    Enter,
    Space,
    Backspace,
    Delete,
    Left,
    Right,
    Up,
    Down,
    Home,
    End,

    /// <summary>For debugging.</summary>
    F1,
    Z,
    X,
    C,
    V,
}
