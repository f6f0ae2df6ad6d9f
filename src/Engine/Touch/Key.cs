namespace Engine.Touch;

/// <summary>The keys that the game handles, apart from typed characters.</summary>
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
