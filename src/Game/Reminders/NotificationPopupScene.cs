using Engine;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>Builds the popup that offers reminders.</summary>
static class NotificationPopupScene
{
    [SceneBuilder(ScenesNames.UiPopups.NotificationPopupScene)]
    internal static void Build()
    {
        var (popup, panel) = Popups.Add<NotificationPopup>("ui.reminders.title");
        panel.AddPicture("Interface/iconBellOn").Sized(150, 150);
        panel.AddText("ui.reminders.body", TextSize.Large).Sized(700, 220);
        popup.yesButton = panel.AddButton(ButtonColor.Raspberry, "ui.reminders.yes", 480);
        popup.yesButtonSfxPath = Sounds.Click;
        popup.yesButton.Clicked += () =>
        {
            NotificationManager.Instance.IsEnableNotification = true;
            popup.Hide();
        };
    }
}
