namespace Quenlith;

/// <summary>The stories to choose from.</summary>
public class MenuScreen : BaseScreen, IClosable
{
    public void Close(bool immediately) => UiManager.Instance.ShowPopup(ScenesNames.UiPopups.QuitGamePopupScene);
}
