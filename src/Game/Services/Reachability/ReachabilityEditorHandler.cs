/*
 * Keeps the engine's last seen reachability and compares it with a fresh reading on each pass of
 * an endless routine. Initialize has to run first: it sets the receiver and the starting value and
 * then starts the routine, which runs until StopChecking.
 */
using Engine;
using Engine.Platform;
using Modules.Scheduling;

namespace Modules.Networking;

/// <summary>Polls the engine's reachability on the main thread, in real time, and reports its changes.</summary>
public sealed class ReachabilityEditorHandler
{
    const float NetworkReachabilityCheckFrequency = 1;

    NetworkReachability applicationNetworkReachability;
    ReachabilityEditor? reachability;
    Routine? polling;

    public NetworkReachability ApplicationNetworkReachability
    {
        get => applicationNetworkReachability;
        set
        {
            if (applicationNetworkReachability == value)
                return;

            // Stored before the report, so a listener that reads the property already sees the new
            // value.
            applicationNetworkReachability = value;
            reachability?.InternetReachabilityChanged(value);
        }
    }

    public void Initialize(ReachabilityEditor reachabilityEditor)
    {
        reachability = reachabilityEditor;
        // Sets the field and not the property, so the starting value is not reported as a change.
        applicationNetworkReachability = Network.Reachability;
        polling = Scheduler.Instance.StartRoutine(CheckNetworkReachability(NetworkReachabilityCheckFrequency));
    }

    public void StopChecking() => polling?.Stop();

    IEnumerator<Wait> CheckNetworkReachability(float frequency)
    {
        while (true)
        {
            ApplicationNetworkReachability = Network.Reachability;
            yield return Wait.ForReal(frequency);
        }
    }
}
