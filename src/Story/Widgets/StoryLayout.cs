namespace Modules.Story;

/// <summary>The dimensions of bubbles and answers, which the widgets are built with and the stories are checked against.</summary>
public static class StoryLayout
{
    public const string Font = "Fonts/Quenlith-SemiBold";

    /// <summary>The largest text size that the reader can choose.</summary>
    public const float LargestTextScale = 1.5f;

    public const float BubbleFontSize = 46;
    public const float BubbleWidth = 1020;
    public const float PhoneBubbleWidth = 860;

    /// <summary>From a bubble's left and right edge, shadow included, to its text.</summary>
    public const float BubbleMargin = 76;

    public const int MostBubbleLines = 5;

    public const float AnswerFontSize = 42;
    public const float AnswerHeight = 150;

    /// <summary>The width of the text of a free answer.</summary>
    public const float AnswerTextWidth = 840;

    /// <summary>What a price takes of an answer's width.</summary>
    public const float PriceWidth = 100;

    public const int MostAnswers = 4;
    public const int MostAnswerLines = 2;

    /// <summary>The lower edge of the lowest answer, from the middle of the screen. The bottom bar lies below it.</summary>
    public const float AnswersBottom = -760;

    public const float NoticeFontSize = 40;
    public const float NoticeTextWidth = 760;
    public const int MostNoticeLines = 2;

    public const int MostWardrobeSlots = 5;
}
