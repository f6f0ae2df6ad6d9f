/*
 * Forwards the engine's callbacks to the managers and to the listeners of the application's
 * events. Register sorts each new manager into the lists by the interfaces it implements, and the
 * frame callbacks walk those lists through CallAll. Platform notices are first posted to the main
 * thread, so their listeners run there.
 */
using Engine;
using Engine.Platform;
using Modules.Saving;
using Quenlith.Services;

namespace Quenlith;

/// <summary>Passes frames and the notices of the platform on. Who fails doesn't keep them from the others.</summary>
public partial class ApplicationManager
{
    readonly List<IUpdatable> updatableManagers = [];
    readonly List<IFixedUpdatable> fixedUpdatableManagers = [];
    readonly List<ILateUpdatable> lateUpdatableManagers = [];

    /// <summary>All managers exist.</summary>
    public event Action? OnApplicationStarted;

    /// <summary>The game is closing; all managers are alive.</summary>
    public event Action? OnApplicationUnload;

    public event Action<bool>? OnApplicationPaused;
    public event Action<bool>? OnApplicationEnteredBackground;
    public event Action? OnGameMemoryWarning;

    protected override void OnEnabled() => QzApplicationStateRegister.OnApplicationEnteredBackground += EnteredBackgroundCallback;

    protected override void OnDisabled() => QzApplicationStateRegister.OnApplicationEnteredBackground -= EnteredBackgroundCallback;

    protected override void OnFrame(float deltaTime) =>
        CallAll(updatableManagers, deltaTime, static (manager, time) => manager.CustomUpdate(time));

    protected override void OnFixedStep(float deltaTime) =>
        CallAll(fixedUpdatableManagers, deltaTime, static (manager, time) => manager.CustomFixedUpdate(time));

    protected override void OnAfterFrame(float deltaTime) =>
        CallAll(lateUpdatableManagers, deltaTime, static (manager, time) => manager.CustomLateUpdate(time));

    protected override void OnPause(bool isPaused)
    {
        // Saving comes before the listeners, so what they change in the preferences is not part of
        // this save. Resuming saves nothing.
        if (isPaused)
            CustomPlayerPrefs.Save();
        Listeners.Call(OnApplicationPaused, this, listener => listener(isPaused));
    }

    protected override void OnQuit()
    {
        CustomPlayerPrefs.Save();
        Listeners.Call(OnApplicationUnload, this, static listener => listener());
    }

    void Register(Component? manager, List<IInitializable> initializable)
    {
        // The tests are independent: a manager with several interfaces lands in several lists, and
        // null lands in none. List order is call order, so managers registered earlier are called
        // earlier in each pass.
        if (manager is IInitializable started)
            initializable.Add(started);
        if (manager is IFixedUpdatable stepped)
            fixedUpdatableManagers.Add(stepped);
        if (manager is IUpdatable updated)
            updatableManagers.Add(updated);
        if (manager is ILateUpdatable late)
            lateUpdatableManagers.Add(late);
    }

    /// <summary>The platform tells it on any thread.</summary>
    void MemoryWarningCallback() => MainThread.Post(() =>
    {
        // Runs on the main thread, later than the platform's call, and saves before any listener
        // acts.
        CustomPlayerPrefs.Save();
        Listeners.Call(OnGameMemoryWarning, this, static listener => listener());
    });

    /// <summary>The platform tells it on any thread.</summary>
    void EnteredBackgroundCallback(bool isInBackground) =>
        MainThread.Post(() => Listeners.Call(OnApplicationEnteredBackground, this, listener => listener(isInBackground)));

    /// <summary>Calls all managers that are there now; those that come meanwhile wait for the next time.</summary>
    static void CallAll<T>(List<T> managers, float time, Action<T, float> call) where T : class
    {
        // The count is read once and the list is indexed, because a foreach would throw if a
        // manager were registered during the pass. With 3 managers, a fourth added by the second
        // is not reached until the next pass. The try sits inside the loop, so an exception is
        // logged and the next manager still gets its call.
        for (int i = 0, count = managers.Count; i < count; i++)
            try
            {
                call(managers[i], time);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, managers[i].ToString()!);
            }
    }
}
