/*
 * Names the managers in two lists of templates, which MainScene turns into links for the
 * ApplicationManager and Game.Register registers under their paths. An entry holds a function
 * rather than an object, so nothing is built until that function runs; the optional action then
 * sets the fields of the new manager. The path comes from the type's name, as in
 * "Managers/SaveManager", so a type listed twice would claim one path twice. A manager in neither
 * list gets no link and no registered path.
 */
using System.Numerics;
using Modules.Match3;
using Modules.Scheduling;
using Quenlith.Downloading;
using Quenlith.Match3;
using Quenlith.Match3.Fading;
using Quenlith.Story;
using Quenlith.Tutorial;

namespace Quenlith;

/// <summary>
/// All managers in creation order. A manager must come after those that it requests while starting; otherwise an empty one is
/// created on demand and "Create singleton" is logged.
/// </summary>
static class Managers
{
    /// <summary>Only these receive the application-started event.</summary>
    internal static readonly ManagerTemplate[] First =
    [
        ManagerTemplate.Of<Scheduler>(),
        ManagerTemplate.Of<SaveManager>(),
        ManagerTemplate.Of<StatisticsManager>(),
        ManagerTemplate.Of<UiTutorialManager>(UiTutorialManagerTemplate.Fill),
        ManagerTemplate.Of<UiManager>(UiManagerTemplate.Fill),
        ManagerTemplate.Of<AudioManager>(AudioManagerTemplate.Fill),
        ManagerTemplate.Of<FadeManager>(),
        ManagerTemplate.Of<WinSequence>(WinSequenceTemplate.Fill),
        ManagerTemplate.Of<Match3Manager>(),
        ManagerTemplate.Of<Match3TweenManager>(),
        ManagerTemplate.Of<Match3LevelsManager>(Match3LevelsManagerTemplate.Fill),
        ManagerTemplate.Of<StoriesManager>(),
        ManagerTemplate.Of<GameManager>(GameManager.AddCameras),
        ManagerTemplate.Of<LivesManager>(PackCatalogue.FillLives),
        ManagerTemplate.Of<BoostersSettingsManager>(BoosterCatalogue.Fill),
        ManagerTemplate.Of<BoostersFadeManager>(),
        ManagerTemplate.Of<AnalyticsManager>(AnalyticsManagerTemplate.Fill),
        ManagerTemplate.Of<ShopManager>(ShopCatalogue.Fill),
        ManagerTemplate.Of<MoneyboxManager>(MoneyboxManagerTemplate.Fill),
        ManagerTemplate.Of<NotificationManager>(NotificationManagerTemplate.Fill),
        ManagerTemplate.Of<GameLocalizationManager>(),
        ManagerTemplate.Of<RemoteDataManager>(),
    ];

    /// <summary>
    /// A manager that relies on the application-started event belongs in First, not here. The order
    /// rule holds here too.
    /// </summary>
    internal static readonly ManagerTemplate[] Second =
    [
        ManagerTemplate.Of<LevelDownloadManager>(),
        ManagerTemplate.Of<AssetBundleDownloaderManager>(),
        ManagerTemplate.Of<UnsavedSign>(UnsavedSignTemplate.Fill),
        ManagerTemplate.Of<CustomGUI>(gui => gui.clicksRectMaxRelativePosition = new Vector2(0.2f, 0.1f)),
    ];
}
