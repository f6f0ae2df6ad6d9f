namespace Desktop;

/// <summary>Tracks whether the window is minimised, which MonoGame doesn't expose.</summary>
sealed class WindowState(Microsoft.Xna.Framework.GameWindow window)
{
    const uint Minimised = 0x40;

    internal bool IsMinimised { get; private set; }

    /// <summary>The new state if it has changed since the last call.</summary>
    internal bool? TakeChange()
    {
        var isMinimised = (WindowLibrary.GetFlags(window.Handle) & Minimised) != 0;
        if (isMinimised == IsMinimised)
            return null;

        IsMinimised = isMinimised;
        return isMinimised;
    }
}
