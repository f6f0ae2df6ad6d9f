namespace Modules.Story;

/// <summary>The kind of a notice, which chooses its colour.</summary>
public enum AnswerNotificationType
{
    None = 0,
    Remember = 1,
    Important = 2,
    Best = 3,
}
