using Engine;

namespace Quenlith.Services;

/// <summary>
/// The platform's system dialogs, whose button callbacks are identified by keys. The desktop has none, so showing one does nothing.
/// </summary>
public static class QzSystemPopupManager
{
    const string NoLocalizationManagerText = "QzSystemPopupManager: You need to Initialize() it first!";

    static readonly Static<ILocalizationManager?> localizationManager = new(() => null);
    static readonly Static<bool> initialized = new(() => false);
    static readonly Static<Dictionary<string, Action?>> sendersCallback = new(() => []);

    /// <summary>Stores the localization manager. Later calls change nothing.</summary>
    public static void Initialize(ILocalizationManager? manager)
    {
        if (initialized.Value)
            return;

        initialized.Value = true;
        localizationManager.Value = manager;
    }

    public static void ShowPopupWithoutButtons(string title, string message) => CheckInitialization();

    public static void HidePopupWithoutButtons() => CheckInitialization();

    public static void ShowPopUp(string title, string message, string buttonTitle, Action? callback) => CheckInitialization();

    public static void ShowPopUpWithTwoButtons(string title, string message, string firstButtonTitle, string secondButtonTitle,
        Action? firstButtonCallback, Action? secondButtonCallback, bool isVerticalLayout) => CheckInitialization();

    public static string CheckText(string? value) =>
        string.IsNullOrEmpty(value) ? "" : localizationManager.Value?.LocalizedStringOrSource(value) ?? value;

    /// <summary>Stores the callback under a new key, with which the platform can invoke it once. Empty for a null callback.</summary>
    public static string CheckCallback(Action? callback)
    {
        if (callback is null)
            return "";

        var key = Guid.NewGuid().ToString();
        sendersCallback.Value[key] = callback;
        return key;
    }

    public static void PopUpManagerCallback(string? callbackName)
    {
        if (!string.IsNullOrEmpty(callbackName) && sendersCallback.Value.Remove(callbackName, out var callback))
            callback?.Invoke();
    }

    public static void CheckInitialization()
    {
        if (!initialized.Value)
            throw new InvalidOperationException(NoLocalizationManagerText);
    }
}
