using Engine.Interface;
using Engine.Platform;

namespace Quenlith;

/// <summary>Opens the legal texts in the browser. The button of a text without a link is hidden.</summary>
public class AboutPopup : BasePopup, IClosable
{
    public Button termsOfUseButton = null!;
    public string? termsOfUseButtonSfxPath;
    public Button privacyPolicyButton = null!;
    public string? privacyPolicyButtonSfxPath;

    static GameSettings Links => GameSettings.Instance;

    public override void Initialize(object? settings, UiControlCallbacksInfo uiControlCallbacksInfo)
    {
        base.Initialize(settings, uiControlCallbacksInfo);
        termsOfUseButton.Owner.SetActive(!string.IsNullOrEmpty(Links.TermOfUseLink));
        privacyPolicyButton.Owner.SetActive(!string.IsNullOrEmpty(Links.PrivacyPolicyLink));
    }

    public void Close(bool immediately) => Quit(immediately);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        termsOfUseButton.Clicked += TermsOfUseButton_OnClick;
        privacyPolicyButton.Clicked += PrivacyPolicyButton_OnClick;
    }

    protected override void OnDisabled()
    {
        termsOfUseButton.Clicked -= TermsOfUseButton_OnClick;
        privacyPolicyButton.Clicked -= PrivacyPolicyButton_OnClick;
        base.OnDisabled();
    }

    void TermsOfUseButton_OnClick() => Open(Links.TermOfUseLink, termsOfUseButtonSfxPath);

    void PrivacyPolicyButton_OnClick() => Open(Links.PrivacyPolicyLink, privacyPolicyButtonSfxPath);

    static void Open(string? address, string? sfxPath)
    {
        AudioManager.PlayIfNamed(sfxPath);
        if (!string.IsNullOrEmpty(address))
            AddressOpener.Open(address);
    }
}
