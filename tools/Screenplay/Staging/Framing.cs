namespace Screenplay;

/// <summary>How much of the stage the camera shows.</summary>
enum Framing
{
    /// <summary>Everybody on the stage, as near as they fit.</summary>
    Auto,

    /// <summary>The whole place.</summary>
    Wide,

    /// <summary>One person from head to foot, with room for the wardrobe's controls.</summary>
    Full,

    /// <summary>One person down to the knees.</summary>
    Medium,

    /// <summary>One person's head and shoulders.</summary>
    Close,
}
