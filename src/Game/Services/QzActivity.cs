using Engine;
using Modules.Logging;

namespace Quenlith.Services;

/// <summary>The platform's activity, which on the desktop is the window: visibility, toasts and dialogs.</summary>
public abstract class QzActivity : QzAndroidJavaSingletone<QzActivity>
{
    const string METHOD_DEBUG_ENABLE = "QzActivitySetDebugEnable";
    const string METHOD_CALLBACK_CHANGE_VISIBLE_STATE = "QzActivitySetCallbackChangeVisibleState";
    const string METHOD_SHOW_TOAST = "QzActivityShowToast";
    const string METHOD_SHOW_POPUP = "QzActivityShowPopup";
    const string METHOD_IS_NEED_TO_UPDATE = "QzActivityIsNeedToUpdate";

    static readonly Static<Action<bool>?> callbackChangeVisibleState = new(() => null);

    /// <summary>Raised with whether the game is visible now, on the platform's thread.</summary>
    public static event Action<bool> OnChangeVisibleState
    {
        add
        {
            if (callbackChangeVisibleState.Value is null)
                CallStatic(METHOD_CALLBACK_CHANGE_VISIBLE_STATE, Proxy(InvokeOnChangeVisibleState));
            callbackChangeVisibleState.Value += value;
        }
        remove => callbackChangeVisibleState.Value -= value;
    }

    /// <summary>There is a newer version that the player should get.</summary>
    public static bool IsNeedUpdate => CallStatic<bool>(METHOD_IS_NEED_TO_UPDATE);

    public static void SetDebugEnable(bool value) => CallStatic(METHOD_DEBUG_ENABLE, value);

    /// <summary>Shows a short message that disappears by itself.</summary>
    public static void ShowToast(string text) => CallStatic(METHOD_SHOW_TOAST, text);

    /// <summary>Shows a system dialog. Of several buttons with the same index, the last is used.</summary>
    public static void ShowPopup(string title, string message, bool isCancelable, QzAndroidButtonOnPopup[]? buttons, bool isBoldAcceptButton)
    {
        CustomDebug.Log($"ShowPopup {title}: {message}");
        var labels = new string?[Enum.GetValues<QzAndroidButtonOnPopup.ButtonIndex>().Length];
        var callbacks = new NativeProxyCallback?[labels.Length];
        foreach (var button in buttons ?? [])
            if (Enum.IsDefined(button.index))
            {
                labels[(int)button.index] = button.label;
                callbacks[(int)button.index] = Proxy(button.clickCallback);
            }

        CallStatic(METHOD_SHOW_POPUP, title, message, isCancelable, labels, callbacks[0], callbacks[1], callbacks[2], isBoldAcceptButton);
    }

    static void InvokeOnChangeVisibleState(bool isVisible) => callbackChangeVisibleState.Value?.Invoke(isVisible);
}
