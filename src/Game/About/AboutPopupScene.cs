using Engine;
using Engine.Platform;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>Builds the about popup: title, version and the two legal links.</summary>
static class AboutPopupScene
{
    [SceneBuilder(ScenesNames.UiPopups.AboutPopupScene)]
    internal static void Build()
    {
        var (popup, panel) = Popups.Add<AboutPopup>("ui.about.title", type: UiPopupType.About);
        panel.AddPicture("Title/title").Sized(620, 218);
        panel.AddText("ui.about.body", TextSize.Body).Sized(680, 180);
        panel.AddText("", TextSize.Small).Sized(680, 50).Text = $"Quenlith {Application.Version}";
        popup.termsOfUseButton = panel.AddButton(ButtonColor.Cream, "ui.about.terms", 560);
        popup.privacyPolicyButton = panel.AddButton(ButtonColor.Cream, "ui.about.privacy", 560);
        popup.termsOfUseButtonSfxPath = Sounds.Click;
        popup.privacyPolicyButtonSfxPath = Sounds.Click;
    }
}
