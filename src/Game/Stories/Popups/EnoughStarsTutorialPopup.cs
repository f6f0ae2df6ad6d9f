using Quenlith.Tutorial;

namespace Quenlith.Story;

/// <summary>Shown the first time that stars are short, while a tutorial points at the bottom bar's play button.</summary>
public class EnoughStarsTutorialPopup : BasePopup
{
    /// <summary>The tutorial is the way on; only if it cannot run is there a close button.</summary>
    public override void Initialize(object? settings, UiControlCallbacksInfo uiControlCallbacksInfo)
    {
        base.Initialize(settings, uiControlCallbacksInfo);
        var isGuided = UiTutorialManager.Instance.TryTutorialRequest(TutorialKeys.NoStarPopupTutorialKey, Owner, null);
        closeButton!.Owner.SetActive(!isGuided);
    }
}
