/*
 * Carries the kind, sprite name and texts of the notice for an answer; BaseAnswerData creates one
 * by default and duplicates it through the copy constructor.
 */
using Engine;

namespace Modules.Story;

/// <summary>The notice that is shown when an answer has been taken.</summary>
public class AnswerNotificationData
{
    public AnswerNotificationType answerNotificationType;
    public string? characterSpriteName;
    [Stored] LocalizedStringSet notificationLabels = new();

    public AnswerNotificationData() { }

    public AnswerNotificationData(AnswerNotificationData other)
    {
        answerNotificationType = other.answerNotificationType;
        characterSpriteName = other.characterSpriteName;
        // Builds a new set, so the two notices do not share one set object.
        notificationLabels = new LocalizedStringSet(other.notificationLabels);
    }

    public LocalizedStringSet NotificationLabels => notificationLabels;
}
