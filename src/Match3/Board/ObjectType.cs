namespace Modules.Match3;

/// <summary>The kinds of board objects. The numbers are stored in level files.</summary>
public enum ObjectType : ushort
{
    /// <summary>The plain coloured piece.</summary>
    Object = 0,
    Bomb = 1,
    VerticalCracker = 2,
    HorizontalCracker = 3,
    RocketBooster = 4,
    ColorBall = 5,
    Artifact = 6,
    Pillow = 7,
    Shaving = 8,
    Void = 9,
    Gift = 10,
    DoubleBomb = 11,
    Gnome = 12,
    HiddenMask = 13,
    Cookie = 14,
    Hamster = 15,
    Polaroid = 16,
    Mirror = 17,
    Candle = 18,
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
