/*
 * Shows a popup that has only a close button and follows it for four seconds in steps of half a
 * second. Each change, the button appearing or the popup closing, is noted with its second, and
 * the notes are compared as one text.
 */
using Engine;
using Quenlith.Kit;

namespace Quenlith.Tests.Popups;

public class UiSkippingPopupTest : StartedGameTest
{
    /// <summary>
    /// In the last row the popup closes at 2, before the button is due at 3, so only the closing is
    /// told.
    /// </summary>
    [Theory]
    [InlineData(false, 1, false, 2, "")]
    [InlineData(true, 1, false, 2, "button at 1")]
    [InlineData(false, 1, true, 2, "closed at 2")]
    [InlineData(true, 1, true, 2, "button at 1, closed at 2")]
    [InlineData(true, 3, true, 2, "closed at 2")]
    public void TheButtonComesLateAndThePopupMayCloseItself(bool canBeSkipped, float delay, bool closes, float seconds, string expected)
    {
        var popup = Open();
        popup.InitializePopup(canBeSkipped, delay, closes, seconds);

        var told = new List<string>();
        // Whole-number division turns half steps into seconds, so steps 2 and 3 both read as 1.
        for (var half = 0; half < 8; half++)
        {
            var (hadButton, wasOpen) = (popup.closeButton!.Owner.IsActiveSelf, Ui.ActivePopups.Count > 0);
            Pass(0.5f);
            if (!hadButton && popup.closeButton.Owner.IsActiveSelf)
                told.Add($"button at {half / 2}");
            if (wasOpen && Ui.ActivePopups.Count == 0)
                told.Add($"closed at {half / 2}");
        }

        Assert.Equal(expected, string.Join(", ", told));
        // A popup that closes itself does not count as skipped.
        Assert.False(popup.IsSkipped);
    }

    static UiSkippingPopup Open()
    {
        Scenes.Register("Skip", () =>
        {
            var popup = Roots.Add<UiSkippingPopup>("Skip");
            popup.closeButton = popup.AddButton(ButtonColor.Cream, "", 300);
        });
        Pass(StartTime);
        Ui.ShowPopup("Skip");
        Pass(0.1f);
        return (UiSkippingPopup)Ui.ActivePopups[0];
    }
}
