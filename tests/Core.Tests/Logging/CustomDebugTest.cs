/*
 * Calls the log methods with debugging on and off, and expects the recorder to hold the texts in
 * call order by level, or nothing at all.
 */
using Engine;
using Engine.Platform;
using Modules.Logging;

namespace Core.Tests.Logging;

public class CustomDebugTest : GameTest
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void OnlyDebugBuildsWrite(bool isDebug)
    {
        Application.IsDebug = isDebug;

        CustomDebug.Log(null);
        CustomDebug.Log(1.5, this);
        CustomDebug.LogFormat("{0}", "format");
        CustomDebug.LogWarning("warning");
        CustomDebug.LogWarningFormat("{0:00}", 1);
        CustomDebug.LogError("error");
        CustomDebug.LogErrorFormat("{0}{1}", 1, 2);

        // A null message is recorded as an empty text and does not vanish.
        Assert.Equal(isDebug ? ["", "1.5", "format"] : [], log.Texts(LogLevel.Info));
        Assert.Equal(isDebug ? ["warning", "01"] : [], log.Texts(LogLevel.Warning));
        Assert.Equal(isDebug ? ["error", "12"] : [], log.Texts(LogLevel.Error));
    }
}
