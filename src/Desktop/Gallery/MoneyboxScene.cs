/*
 * Shows the moneybox popup over a background, with three buttons that add a win's value, add that
 * of a win without turns left, or open the box. The managers behind these buttons are created when
 * the scene starts. The stored value and win count are read then and written back when the scene
 * is destroyed, so playing here leaves no trace in them.
 */
using Engine;
using Modules.Match3;
using Quenlith;
using Quenlith.Kit;

namespace Desktop.Gallery;

/// <summary>The moneybox, with buttons that play the wins which fill it. It is not on sale here.</summary>
sealed class MoneyboxScene : Component
{
    public MoneyboxPopup popup = null!;

    int storedValue;
    int storedWins;

    [GallerySubject("Moneybox", "Shop/moneybox")]
    internal static void Build()
    {
        var camera = GalleryKit.AddCamera();
        GalleryKit.AddCanvas(camera).AddPicture("Backgrounds/menu").Stretched();
        var popup = MoneyboxPopupScene.AddPopup();
        popup.SetUiCamera(camera, "UI", 0);
        popup.closeButton!.Owner.SetActive(false);
        popup.moneyboxItem.buyButton.Enabled = false;
        popup.Owner.Add<MoneyboxScene>(scene => scene.popup = popup);

        AddAction(popup, "Win", -340, () => MoneyboxManager.Instance.AddRandomValueToBox(isOutOfTurns: false));
        AddAction(popup, "Close win", 0, () => MoneyboxManager.Instance.AddRandomValueToBox(isOutOfTurns: true));
        AddAction(popup, "Empty", 340, () => MoneyboxManager.Instance.Open());
    }

    protected override void OnStarted()
    {
        // The managers must exist before the lines below use their instances and before a button
        // is pressed. As children of this object they belong to the scene.
        string[] managers = [nameof(StatisticsManager), nameof(Match3LevelsManager), nameof(MoneyboxManager)];
        foreach (var manager in managers)
            Resources.Load<SceneObject>($"Managers/{manager}")!.Instantiate(Transform);

        // Read before the popup is shown and before a win can change the numbers.
        storedValue = Moneybox.CurrentValue;
        storedWins = StatisticsManager.Instance.WinsWithZeroTurnsCount;
        popup.Show();
    }

    /// <summary>The gallery shares the player's preferences, and leaves them as it found them.</summary>
    protected override void OnDestroyed()
    {
        Moneybox.CurrentValue = storedValue;
        Modules.Saving.CustomPlayerPrefs.SetInt(GamePreferences.WinsWithZeroMovesCount, storedWins, false);
    }

    static void AddAction(Component parent, string text, float x, Action action) =>
        GalleryKit.AddButton(parent, ButtonColor.Cream, text).Sized(350, 172).At(x, -780).Clicked += action;
}
