/*
 * Starts the game with settings that hold only the terms link, then checks that the privacy button
 * is hidden and that a tap on the other passes its address to a recording opener, which keeps a
 * browser from starting.
 */
using Engine;
using Engine.Platform;

namespace Quenlith.Tests.Popups;

public class AboutPopupTest : StartedGameTest
{
    [Fact]
    public void OnlyLinksWithAnAddressHaveAButton()
    {
        var opened = new List<string>();
        AddressOpener.Opener = address => opened.Add(address.AbsoluteUri);
        Resources.Register(GameSettings.FileName, () => new GameSettings { TermOfUseLink = "https://quenlith.example/terms" });
        Pass(StartTime);
        Ui.ShowPopup("AboutPopupScene");
        Pass(1);

        var popup = (AboutPopup)Ui.ActivePopups[0];
        Assert.False(popup.privacyPolicyButton.Owner.IsActiveSelf);
        Tap(popup.termsOfUseButton);
        Assert.Equal(["https://quenlith.example/terms"], opened);
    }
}
