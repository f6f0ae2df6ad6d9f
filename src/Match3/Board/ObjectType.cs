namespace Modules.Match3;

/// <summary>The kinds of board objects. The numbers are stored in level files.</summary>
public enum ObjectType : ushort
{
    /// <summary>The plain coloured piece.</summary>
    Object = 0,

    Bomb = 1,

    /// <summary>The rocket that clears its column.</summary>
    VerticalCracker = 2,

    /// <summary>The rocket that clears its row.</summary>
    HorizontalCracker = 3,

    /// <summary>The homing rocket.</summary>
    RocketBooster = 4,

    ColorBall = 5,

    /// <summary>The toy that falls to an exit.</summary>
    Artifact = 6,

    Pillow = 7,
    Shaving = 8,

    /// <summary>Nothing itself; it only carries layers.</summary>
    Void = 9,

    Gift = 10,
    DoubleBomb = 11,
    Gnome = 12,

    /// <summary>The mask in a sparkling crate.</summary>
    HiddenMask = 13,

    Cookie = 14,
    Hamster = 15,

    /// <summary>The camera that throws out photos.</summary>
    Polaroid = 16,

    Mirror = 17,
    Candle = 18,

    /// <summary>The ring in a safe.</summary>
    Diamond = 19,

    Lamp = 20,
    ToyRocket = 21,
    BigArtifact = 31,
    DrawingsBox = 32,
    PaintsBox = 33,
    MailBox = 34,
    Mail = 35,
    PolaroidPhoto = 36,

    /// <summary>A plain piece whose colour the board chooses when the level starts.</summary>
    RandomColored = 666,

    None = 65535,
}
