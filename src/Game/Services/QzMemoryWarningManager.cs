using Engine;

namespace Quenlith.Services;

/// <summary>The low-memory event. Nothing raises it on the desktop.</summary>
public static class QzMemoryWarningManager
{
    static readonly Static<Action?> onMemoryWarning = new(() => null);
    static readonly Static<bool> initialized = new(() => false);

    public static bool IsInitialized => initialized.Value;

    /// <summary>There is nothing to register with on this platform.</summary>
    public static void Initialize() => initialized.Value = true;

    public static void RegisterMemoryWarning(Action callback)
    {
        Initialize();
        onMemoryWarning.Value += callback;
    }

    public static void UnregisterMemoryWarning(Action callback)
    {
        Initialize();
        onMemoryWarning.Value -= callback;
    }

    /// <summary>The entry point for a platform that reports low memory.</summary>
    public static void MemoryWarningCallback() => onMemoryWarning.Value?.Invoke();
}
