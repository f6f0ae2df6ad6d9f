using Engine;

namespace Quenlith.Services;

/// <summary>Tells when the game goes to the background and comes back, on the platform's thread.</summary>
public static class QzApplicationStateRegister
{
    static readonly Static<Action<bool>?> entered = new(() => null);

    /// <summary>Raised with whether it is in the background now.</summary>
    public static event Action<bool> OnApplicationEnteredBackground
    {
        add => entered.Value += value;
        remove => entered.Value -= value;
    }

    public static void Initialize() => QzActivity.OnChangeVisibleState += ApplicationChangedState;

    static void ApplicationChangedState(bool isVisible) => entered.Value?.Invoke(!isVisible);
}
