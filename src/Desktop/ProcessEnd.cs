using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>
/// Ends the process without the exit handlers of native libraries. In these a graphics or sound driver may wait for ever for its own
/// threads or for a device, and the process would stay, invisible. The system releases what the drivers hold.
/// </summary>
static partial class ProcessEnd
{
    /// <summary>Doesn't return.</summary>
    internal static void Force(int exitCode)
    {
        if (OperatingSystem.IsWindows())
            TerminateProcess(CurrentProcess, exitCode);
        else
            Exit(exitCode);
    }

    /// <summary>What GetCurrentProcess returns.</summary>
    const nint CurrentProcess = -1;

    [LibraryImport("libc", EntryPoint = "_exit")]
    private static partial void Exit(int exitCode);

    [LibraryImport("kernel32")]
    private static partial int TerminateProcess(nint process, int exitCode);
}
