namespace Quenlith;

/// <summary>The callbacks before and after a control's show and hide. Each receives the control.</summary>
public struct UiControlCallbacksInfo
{
    public Action<UiControl>? beforeShowCallback;

    /// <summary>Called when the show animation has finished.</summary>
    public Action<UiControl>? afterShowCallback;

    public Action<UiControl>? beforeHideCallback;

    /// <summary>Called when the hide animation has finished, or at once for an immediate hide.</summary>
    public Action<UiControl>? afterHideCallback;
}
