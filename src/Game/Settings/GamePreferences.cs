namespace Quenlith;

/// <summary>The keys of the player's stored values. A key that ends in an underscore is a prefix.</summary>
public static class GamePreferences
{
    public const string ApplicationVersion = "application_version";
    public const string SoundStatus = "sound_status";
    public const string MusicStatus = "music_status";
    public const string Vibration = "Vibration";
    public const string IsPayer = "payer";
    public const string WinsWithZeroMovesCount = "wint_with_zero_moves_count";
    public const string LastMatch3GameStartTime = "last_match3_game_start_time";
    public const string WereLivesDecrementedCorrectly = "were_lives_decremented_correctly";
    public const string SessionStartTime = "session_start_time";
    public const string IsFirstLaunch = "is_first_launch";
    public const string IsFirstShowGui = "is_first_show_gui";
    public const string IsEnableNotification = "is_enable_notification";
    public const string LastRegisteredNotificationDate = "last_registred_notification_date";
    public const string LastLevelNumber = "last_level_number";
    public const string ShouldDecrementLives = "should_decrement_lives";
    public const string HardCurrencyCount = "hard_currency_count";
    public const string SoftCurrencyCount = "soft_currency_count";
    public const string CurrentLivesCount = "current_lives_count";
    public const string LifeRecoveryStartTime = "life_recovery_start_time";
    public const string AreMatch3TutorialsEnabled = "are_match3_tutorials_enabled";
    public const string MoneyboxValue = "moneybox_value";
    public const string InfinityLivesModeEndsTime = "infinity_lives_mode_ends_time";
    public const string SpawnOnBoardBoosterTypes = "spawn_on_board_booster_types";
    public const string InLevelBooster = "in_level_booster_";
    public const string InitialBoostersPrefix = "initial_boosters_";
    public const string InitialBoostersInfinityModePrefix = "initial_boosters_infinity_mode_";
    public const string LevelNumber = "level_number_";
    public const string IsTriedCurrentLevelNumber = "is_tried_current_level_number_";
    public const string LevelAttempt = "level_attempt_";
    public const string RememberStarsWin = "remember_stars_win";
    public const string ActiveBranch = "active_branch";
    public const string StorySaveFile = "data.json";
    public const string FormerStoryChoices = "former_story_choices";
}
