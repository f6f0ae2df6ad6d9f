namespace Quenlith;

/// <summary>Offers reminders.</summary>
public class NotificationPopup : QuestionPopup;
