namespace Quenlith.Story;

/// <summary>What stays of a story when it is begun anew.</summary>
public class PermanentStoryDescriptor
{
    /// <summary>Answers that were ever chosen, and so cost nothing again.</summary>
    public ChoicesCollection allChooses;

    /// <summary>The stars for finishing the story have been paid.</summary>
    public bool receivedStoryReward;
}
