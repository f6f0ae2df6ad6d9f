namespace Quenlith;

public enum UiScreenType
{
    None = 0,
    MainMenu = 1,
    StoryGame = 2,
    Match3Game = 3,
}
