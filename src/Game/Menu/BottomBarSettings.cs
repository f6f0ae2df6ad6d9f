namespace Quenlith;

/// <summary>What the screen that a bar belongs to wants to know of the popups that the bar opens.</summary>
public class BottomBarSettings(UiControlCallbacksInfo popapsInfo = default, Action<UiControl>? quitInfo = null)
{
    /// <summary>Told about every popup.</summary>
    public readonly UiControlCallbacksInfo popapsCallbacksInfo = popapsInfo;

    /// <summary>Given the settings popup when it is shown, to tell it the way out; none where there is none.</summary>
    public readonly Action<UiControl>? quitAction = quitInfo;
}
