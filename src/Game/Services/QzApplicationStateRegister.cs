using Engine;

namespace Quenlith.Services;

/// <summary>Reports when the game goes to the background and comes back, on the platform's thread.</summary>
public static class QzApplicationStateRegister
{
    static readonly Static<Subscribers<Action<bool>>> entered = new(() => new());

    /// <summary>Raised with true on entering the background and with false on leaving it.</summary>
    public static event Action<bool> OnApplicationEnteredBackground
    {
        add => entered.Value.Add(value);
        remove => entered.Value.Remove(value);
    }

    public static void Initialize() => QzActivity.OnChangeVisibleState += ApplicationChangedState;

    static void ApplicationChangedState(bool isVisible) => entered.Value.Handlers?.Invoke(!isVisible);
}
