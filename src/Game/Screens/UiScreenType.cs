namespace Quenlith;

/// <summary>The kinds of full screens.</summary>
public enum UiScreenType
{
    None = 0,
    MainMenu = 1,
    StoryGame = 2,
    Match3Game = 3,
}
