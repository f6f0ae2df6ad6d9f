namespace Quenlith;

/// <summary>The callbacks that a screen attaches to the popups opened by its bottom bar.</summary>
public class BottomBarSettings(UiControlCallbacksInfo popapsInfo = default, Action<UiControl>? quitInfo = null)
{
    /// <summary>Added to the callbacks of every popup that the bar opens.</summary>
    public readonly UiControlCallbacksInfo popapsCallbacksInfo = popapsInfo;

    /// <summary>Called with the settings popup, before it shows, to set where its quit button leads; null if the screen can't be left.</summary>
    public readonly Action<UiControl>? quitAction = quitInfo;
}
