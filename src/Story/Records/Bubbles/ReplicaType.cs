namespace Modules.Story;

/// <summary>The kind of a line, which chooses its bubble's look.</summary>
public enum ReplicaType
{
    None = 0,

    /// <summary>Spoken aloud.</summary>
    Direct = 1,

    /// <summary>Thought.</summary>
    Dream = 2,

    /// <summary>Told by the narrator.</summary>
    Back = 3,

    /// <summary>A question to the reader.</summary>
    Choice = 4,

    /// <summary>A line that stands out.</summary>
    Unique = 5,

    /// <summary>One more message in a list.</summary>
    Phone = 6,
}
