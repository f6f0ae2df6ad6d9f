using Engine;
using Quenlith.Services;

namespace Desktop.Services;

/// <summary>The game's window as the platform's side of <see cref="QzActivity"/>: minimised, it isn't visible.</summary>
sealed class Activity : IPlatformClass
{
    Watch? watch;

    public object? Call(string methodName, object?[] args)
    {
        switch (methodName, args)
        {
            case ("QzActivitySetDebugEnable", [bool]):
                return null;
            case ("QzActivitySetCallbackChangeVisibleState", [NativeProxyCallback callback]):
                watch ??= new SceneObject("window").Add<Watch>();
                watch.callback = callback;
                return null;
            case ("QzActivityIsNeedToUpdate", []):
                return false;
            case ("QzActivityShowToast", [string text]):
                Toast.Show(text);
                return null;
            case ("QzActivityShowPopup", [string title, string message, bool isCancelable, string?[] labels, var positive, var negative, var neutral, bool]):
                Dialog.Show(title, message, ToAnswers(labels, [positive, negative, neutral]), isCancelable ? () => { } : null);
                return null;
            default:
                throw new MissingMethodException(nameof(QzActivity), methodName);
        }
    }

    static IEnumerable<(string Label, Action Chosen)> ToAnswers(string?[] labels, object?[] callbacks) => labels.Zip(callbacks)
        .Where(button => button.First is not null)
        .Select(button => (button.First!, new Action(() => (button.Second as IPexanorCallback)?.OnCallback())));

    /// <summary>Reports the game loop's pause notices as visibility changes.</summary>
    sealed class Watch : Component
    {
        internal NativeProxyCallback? callback;

        protected override void OnPause(bool isPaused) => callback?.OnCallback(!isPaused);
    }
}
