namespace Quenlith;

/// <summary>The kinds of popups that can be found while they are open.</summary>
public enum UiPopupType
{
    None = 0,
    StartStory = 1,
    StartMatch3 = 2,
    AddMoves = 3,
    Match3Win = 4,
    Match3Lose = 5,
    Match3Skip = 6,
    EnoughtStars = 7,
    Bank = 8,
    Match3Quit = 9,
    BuyInitialBoosters = 10,
    About = 11,
    EndStory = 12,
    Error = 13,
    LevelComplete = 14,
    InfoLives = 15,
    InLvlBosoter = 16,
}
