namespace Quenlith;

/// <summary>The names of the game's scenes.</summary>
public static class ScenesNames
{
    public const string MainScene = "MainScene";
    public const string LoaderScene = "LoaderScene";
    public const string StoryScene = "StoryScene";
    public const string Match3Scene = "Match3Scene";

    public static class UiScreens
    {
        public const string MenuScreeScene = "MenuScreenScene";
        public const string StoryGameScreenScene = "StoryGameScreenScene";
        public const string Match3GameScreenScene = "Match3GameScreenScene";
    }

    public static class UiPopups
    {
        public const string StartStoryPopupScene = "StartStoryPopupScene";
        public const string StartMatch3PopupScene = "StartMatch3PopupScene";
        public const string Match3WinPopup = "Match3WinPopup";
        public const string Match3GoalsCompletePopupScene = "Match3GoalsCompletePopup";
        public const string Match3SkipPopup = "Match3Skip";
        public const string Match3LosePopup = "Match3LosePopup";
        public const string AddMovePopup = "PopupAddMove";
        public const string EndStoryPopupScene = "EndStoryPopupScene";
        public const string QuitPopupScene = "QuitMatch3Popup";
        public const string InfoLivesPopupScene = "InfoLivesPopupScene";
        public const string BankPopup = "BankPopup";
        public const string ErrorNoNetworkPopup = "ErrorNoNetworkPopup";
        public const string BankPurchaseSuccessPopup = "BankPurchaseSuccessPopup";
        public const string BankPurchaseFailPopup = "BankPurchaseFailPopup";
        public const string BuyBoosterPopupScene = "InitialBoosterPopup";
        public const string BuyInGameBoosterPopupScene = "InLvlBoostersPopup";
        public const string SettingsPopupScene = "SettingsPopupScene";
        public const string TextSettingsPopupScene = "TextSettingsPopupScene";
        public const string CustomizationPopupScene = "CustomizationPopupScene";
        public const string Match3TargetsPreview = "Match3TargetsPreview";
        public const string EnoughtStarsPopupScene = "EnoughtStarsPopupScene";
        public const string EnoughtStarsTutorialPopup = "EnoughtStarsTutorialPopupScene";
        public const string QuitGamePopupScene = "QuitGamePopupScene";
        public const string AboutPopupScene = "AboutPopupScene";
        public const string ReplayStoryPopupScene = "ReplayStoryPopupScene";
        public const string NotificationPopupScene = "NotificationPopupScene";
        public const string EndMatch3LevelsPopup = "EndMatch3LevelsPopup";
    }
}
