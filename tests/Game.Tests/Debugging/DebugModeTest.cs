using Engine;
using Engine.Platform;
using Engine.Touch;

namespace Quenlith.Tests.Debugging;

public class DebugModeTest : StartedGameTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheSecondMouseButtonOpensTheDebugPanelsOnlyInDebugMode(bool isDebug)
    {
        Application.IsDebug = isDebug;
        base.Prepare();
        var areShown = false;
        CustomGUI.OnDebugGUI += () => areShown = true;
        Pass(StartTime);

        Input.PressSecondButton();
        Step(2);

        Assert.Equal(isDebug, areShown);
        Assert.Null(Scenes.FindFirst<CheatConsole>());
    }

    /// <summary>The test starts the game itself, once the mode is set.</summary>
    protected override void Prepare() { }
}
