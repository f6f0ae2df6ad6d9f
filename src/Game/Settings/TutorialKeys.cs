namespace Quenlith;

/// <summary>The keys of the tutorials on screens and popups.</summary>
public static class TutorialKeys
{
    public const string MenuTutorialKey = "menu_tutorial";
    public const string StartStoryPopupTutorialKey = "start_story_popup_tutorial";
    public const string StoryTutorialKey = "story_tutorial";
    public const string AnswerChoiceTutorialKey = "answer_choice_tutorial";
    public const string NoStarPopupTutorialKey = "no_star_popup_tutorial";
    public const string InitialBoostersSequenceTutorialKey = "initial_boosters_sequence_tutorial";
    public const string InitialBoosterBombTutorialKey = "initial_booster_Bomb";
    public const string InitialBoosterColorBallTutorialKey = "initial_booster_ColorBall";
    public const string InitialBoosterCrackerTutorialKey = "initial_booster_VerticalOrHorizontalRocket";
}
