using Engine.Storage;

namespace Modules.Story;

/// <summary>An answer of a bubble, or an exit of a wardrobe.</summary>
[StoredKinds("Story", typeof(PhoneAnswerData))]
public class AnswerData : BaseAnswerData
{
    /// <summary>Above 0, taking the answer is listed in the saved progress under this number.</summary>
    public int idChoose;

    /// <summary>Added to the story's saved weight of choices.</summary>
    public int weightOfChoose;

    public bool isGoldenChoice;
    public string? answerRemoteIdKey;

    public AnswerData() { }

    public AnswerData(AnswerData other) : base(other)
    {
        idChoose = other.idChoose;
        weightOfChoose = other.weightOfChoose;
        isGoldenChoice = other.isGoldenChoice;
        answerRemoteIdKey = other.answerRemoteIdKey;
    }
}
