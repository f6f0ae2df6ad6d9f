namespace Quenlith.Story;

/// <summary>The progress of a story that survives a replay.</summary>
public class PermanentStoryDescriptor
{
    /// <summary>Answers that were ever chosen, and so cost nothing again.</summary>
    public ChoicesCollection allChooses;

    /// <summary>Whether the stars for finishing the story have been paid.</summary>
    public bool receivedStoryReward;
}
