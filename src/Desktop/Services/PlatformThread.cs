using Engine.Platform;
using Quenlith.Services;

namespace Desktop.Services;

/// <summary>Delivers the stand-ins' callbacks as a phone does: never inside the request, and not on the game's thread.</summary>
static class PlatformThread
{
    /// <summary>Runs the answer on a thread of its own before the next frame. That frame waits for it, so scripts play alike every time.</summary>
    internal static void Post(Action answer) => MainThread.Post(() =>
        Task.Factory.StartNew(answer, CancellationToken.None, TaskCreationOptions.LongRunning, TaskScheduler.Default).GetAwaiter().GetResult());

    internal static void Answer(IPexanorCallback? callback, bool success) => Post(() => callback?.OnCallback(success));

    internal static void Answer(IPexanorCallback? callback, string text) => Post(() => callback?.OnCallback(text));
}
