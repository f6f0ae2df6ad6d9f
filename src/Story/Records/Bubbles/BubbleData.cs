using System.Numerics;
using Engine;

namespace Modules.Story;

/// <summary>What is said in a state, by whom, and the answers to it.</summary>
public class BubbleData
{
    public ReplicaType replicaType = ReplicaType.Direct;
    public BubbleTailAnchorType tailAnchorType = BubbleTailAnchorType.Center;

    /// <summary>Relative to the centre of the screen.</summary>
    public Vector2 anchorPosition;

    public BubbleAppearType bubbleAppearType;
    public BubbleDisappearType bubbleDisappearType;
    public bool useManualGoldenChoice;
    [Stored] List<AnswerData> answers = [];
    [Stored] LocalizedStringSet authorNames = new();
    [Stored] LocalizedStringSet replics = new();

    public BubbleData() { }

    public BubbleData(BubbleData other)
    {
        replicaType = other.replicaType;
        tailAnchorType = other.tailAnchorType;
        anchorPosition = other.anchorPosition;
        bubbleAppearType = other.bubbleAppearType;
        bubbleDisappearType = other.bubbleDisappearType;
        useManualGoldenChoice = other.useManualGoldenChoice;
        answers.CopyFrom(other.answers, static item => new AnswerData(item));
        authorNames = new LocalizedStringSet(other.authorNames);
        replics = new LocalizedStringSet(other.replics);
    }

    public List<AnswerData> Answers => answers;

    public LocalizedStringSet AuthorNames => authorNames;

    /// <summary>The spoken text. Without one in the story language no bubble is shown.</summary>
    public LocalizedStringSet Replics => replics;

    /// <summary>Copies the look and the position, but not the texts and answers.</summary>
    public void CopyParameters(BubbleData source)
    {
        replicaType = source.replicaType;
        tailAnchorType = source.tailAnchorType;
        anchorPosition = source.anchorPosition;
        bubbleAppearType = source.bubbleAppearType;
        bubbleDisappearType = source.bubbleDisappearType;
    }
}
