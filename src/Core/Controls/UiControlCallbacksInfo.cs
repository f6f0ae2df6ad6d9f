namespace Quenlith;

/// <summary>Who hears of the four moments in which a control comes and goes. Each is told which control it is.</summary>
public struct UiControlCallbacksInfo
{
    public Action<UiControl>? beforeShowCallback;

    /// <summary>Nothing of the control moves any more.</summary>
    public Action<UiControl>? afterShowCallback;

    public Action<UiControl>? beforeHideCallback;

    /// <summary>Nothing of the control moves any more, or it was hidden at once.</summary>
    public Action<UiControl>? afterHideCallback;
}
