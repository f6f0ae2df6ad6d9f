namespace Quenlith.Match3;

/// <summary>Offers the player's current level: its start popup, or the popup that says that there are no more levels.</summary>
public static class NextLevel
{
    public static string PopupScene => TarvoMatch3ExternalManager.GetNonEditorLevelData() is null
        ? ScenesNames.UiPopups.EndMatch3LevelsPopup
        : ScenesNames.UiPopups.StartMatch3PopupScene;

    /// <summary>Offers it over a level that is over. If the player doesn't take it, that level is left.</summary>
    public static void OfferOrLeave(SceneShowType showType, object? opener) => UiManager.Instance.ShowPopup(PopupScene, showType, opener, new()
    {
        afterHideCallback = popup =>
        {
            if (popup is not StartMatch3Popup { IsClosed: false })
                GameManager.Instance.StopMatch3(isClose: true);
        },
    });
}
