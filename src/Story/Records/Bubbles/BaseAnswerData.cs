using Engine;

namespace Modules.Story;

/// <summary>What every answer has: its text, its price and where it leads.</summary>
public class BaseAnswerData
{
    public string stateLink = "";

    /// <summary>In stars.</summary>
    public int price;

    public string? remoteKey;
    public AnswerNotificationData answerNotificationData = new();

    /// <summary>Remembered when the answer is taken, unless its id is blank.</summary>
    public GlobalChoiceData storeChoice = new();

    /// <summary>Where this choice is remembered, the answer is taken without asking.</summary>
    public GlobalChoiceData useChoice = new();

    [Stored] LocalizedStringSet texts = new();

    public BaseAnswerData() { }

    public BaseAnswerData(BaseAnswerData other)
    {
        stateLink = other.stateLink;
        price = other.price;
        remoteKey = other.remoteKey;
        answerNotificationData = new AnswerNotificationData(other.answerNotificationData);
        storeChoice = new GlobalChoiceData(other.storeChoice);
        useChoice = new GlobalChoiceData(other.useChoice);
        texts = new LocalizedStringSet(other.texts);
    }

    public LocalizedStringSet Texts => texts;

    /// <summary>Taken on an earlier play of the story, and free since.</summary>
    public bool WasChosen { get; set; }
}
