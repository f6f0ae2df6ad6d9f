using Engine;

namespace Quenlith.Services;

/// <summary>Tells when memory runs short. No desktop does that by itself.</summary>
public static class QzMemoryWarningManager
{
    static readonly Static<Action?> onMemoryWarning = new(() => null);

    public static void RegisterMemoryWarning(Action callback) => onMemoryWarning.Value += callback;

    public static void UnregisterMemoryWarning(Action callback) => onMemoryWarning.Value -= callback;

    /// <summary>Where the platform reports it.</summary>
    public static void MemoryWarningCallback() => onMemoryWarning.Value?.Invoke();
}
