using System.Numerics;
using Engine;
using Engine.Debugging;
using Engine.Drawing;
using Engine.Platform;
using Engine.Storage;
using Modules.Assets;
using Modules.Logging;
using Modules.Saving;
using Modules.SceneObjects;
using Modules.Singletons;
using Quenlith.Services;

namespace Quenlith;

/// <summary>
/// The root manager: it creates all others in list order, dispatches frames to them, checks the stored version and raises the
/// application's events. An exception in one manager doesn't stop the others.
/// </summary>
public class ApplicationManager : SingletonComponent<ApplicationManager>
{
    const string BuildInfoFileName = "build_info";

    /// <summary>The resolution is lowered on screens denser than this.</summary>
    const float MaxDotsPerInch = 350;

    /// <summary>The first list of managers. Only these can receive <see cref="OnApplicationStarted"/>.</summary>
    public List<AssetLinkWrapper> preLoadManagersTemplates = [];

    /// <summary>The second list, created after the first is initialized.</summary>
    public List<AssetLinkWrapper> postLoadManagersTemplates = [];

    /// <summary>
    /// Only the first rule for the running version is applied. The first list of managers has read its values by then, so a manager
    /// whose keys are cleared must reload at <see cref="ApplicationVersionChanged"/>.
    /// </summary>
    public List<ClearGamePreferences> clearGamePreferences = [];

    LoaderScreen? loaderScreen;

    readonly List<IUpdatable> updatableManagers = [];
    readonly List<IFixedUpdatable> fixedUpdatableManagers = [];
    readonly List<ILateUpdatable> lateUpdatableManagers = [];

    /// <summary>Raised once both lists of managers are initialized.</summary>
    public event Action? OnApplicationStarted;

    /// <summary>Raised when the game quits, while all managers are still alive.</summary>
    public event Action? OnApplicationUnload;

    public event Action<bool>? OnApplicationPaused;
    public event Action<bool>? OnApplicationEnteredBackground;
    public event Action? OnGameMemoryWarning;

    /// <summary>Raised at start-up when the stored preferences were written by another version.</summary>
    public event Action? ApplicationVersionChanged;

    /// <summary>The number of the build, in debug builds.</summary>
    public string? BuildNumberText { get; private set; }

    /// <summary>Whether the loader covers the screen and has not begun to fade.</summary>
    public bool IsLoading => loaderScreen.IsAlive() && loaderScreen.IsHidden;

    /// <summary>Lets the loader hide as soon as its minimum time has passed. Call it when the first screen is ready.</summary>
    public void HideLoader()
    {
        if (loaderScreen.IsAlive())
            loaderScreen.IsNeedHide = true;
    }

    public void QuitApplication() => GameLoop.Quit();

    protected override void OnCreated()
    {
        base.OnCreated();
        QzMemoryWarningManager.RegisterMemoryWarning(MemoryWarningCallback);
        QzApplicationStateRegister.Initialize();
        if (CustomDebug.Enable)
            ShowBuildNumber();
        QzActivity.SetDebugEnable(CustomDebug.Enable);
        LimitResolution();

        Scenes.Load(ScenesNames.LoaderScene);
        Scenes.WhenLoaded += FindLoader;
        StartRoutine(CreateManagers(preLoadManagersTemplates, StartApplication));
    }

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
        if (isPaused)
            CustomPlayerPrefs.Save();
        Listeners.Call(OnApplicationPaused, this, listener => listener(isPaused));
    }

    protected override void OnQuit()
    {
        CustomPlayerPrefs.Save();
        Listeners.Call(OnApplicationUnload, this, static listener => listener());
    }

    static void LimitResolution()
    {
        var width = Screen.Width * Screen.Density;
        var height = Screen.Height * Screen.Density;
        if (Screen.DotsPerInch > MaxDotsPerInch)
        {
            var factor = MaxDotsPerInch / Screen.DotsPerInch;
            width = MathF.Truncate(factor * width);
            height = MathF.Truncate(factor * height);
            Screen.MaxDensity = height / Screen.Height;
            CustomDebug.LogFormat("Try to set resolition to {0}x{1}", width, height);
        }

        CustomDebug.LogFormat("Used resolution is {0}x{1}", width, height);
    }

    void FindLoader(Scene scene)
    {
        if (scene.GetRootComponent<LoaderScreen>() is not { } loader)
            return;

        Scenes.WhenLoaded -= FindLoader;
        loaderScreen = loader;
        loader.Initialize(null, new UiControlCallbacksInfo { afterHideCallback = _ => Scenes.Unload(scene) });
        loader.ShowImmediately();
    }

    IEnumerator<Wait> CreateManagers(List<AssetLinkWrapper> templates, Action? finish)
    {
        var initializable = new List<IInitializable>();

        // All loads start at once: loading in turn would add a frame per manager to the start-up.
        var loads = templates.ConvertAll(template => Resources.LoadInBackground<SceneObject>(template.link.ResourcePath));
        for (var i = 0; i < loads.Count; i++)
        {
            var load = loads[i];
            yield return Wait.Until(() => load.IsDone);

            if (load.Asset is { } template)
                Register(Create(template), initializable);
            else
                CustomDebug.LogError($"Manager template in GameManager by index {i} is empty!");
        }

        CallAll(initializable, 0, static (manager, _) => manager.Initialize());
        finish?.Invoke();
    }

    Component? Create(SceneObject template)
    {
        var owner = template.Instantiate(Transform, Vector3.Zero);
        owner.Name = template.Name;
        return owner.Components.FirstOrDefault(component => component is not Engine.Transform);
    }

    void StartApplication()
    {
        CheckApplicationVersion();
        var listeners = OnApplicationStarted;
        StartRoutine(CreateManagers(postLoadManagersTemplates, () => Listeners.Call(listeners, this, static listener => listener())));
    }

    /// <summary>In the log, and in the lower left corner of the debug overlay.</summary>
    void ShowBuildNumber()
    {
        const float Height = 40;
        BuildNumberText = ReadBuildNumber();
        CustomDebug.Log($"Build {BuildNumberText}");
        CustomGUI.OnDebugGUI += () => DebugPanel.Label(Rect.FromSize(0, Screen.Height - Height, Screen.Width, Height), $"Build {BuildNumberText}");
    }

    static string? ReadBuildNumber() =>
        Resources.Find<TextAsset>(BuildInfoFileName) is { } asset
            ? StoredText.Read<Dictionary<string, string>>(asset.Text).GetValueOrDefault(BuildInfo.BuildNumberKey, "")
            : null;

    void Register(Component? manager, List<IInitializable> initializable)
    {
        if (manager is IInitializable started)
            initializable.Add(started);
        if (manager is IFixedUpdatable stepped)
            fixedUpdatableManagers.Add(stepped);
        if (manager is IUpdatable updated)
            updatableManagers.Add(updated);
        if (manager is ILateUpdatable late)
            lateUpdatableManagers.Add(late);
    }

    /// <summary>May be called on any thread.</summary>
    void MemoryWarningCallback() => MainThread.Post(() =>
    {
        CustomPlayerPrefs.Save();
        Listeners.Call(OnGameMemoryWarning, this, static listener => listener());
    });

    /// <summary>May be called on any thread.</summary>
    void EnteredBackgroundCallback(bool isInBackground) =>
        MainThread.Post(() => Listeners.Call(OnApplicationEnteredBackground, this, listener => listener(isInBackground)));

    /// <summary>Calls every manager in the list; one that is registered during the pass is first called in the next.</summary>
    static void CallAll<T>(List<T> managers, float time, Action<T, float> call) where T : class
    {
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

    void CheckApplicationVersion()
    {
        var stored = CustomPlayerPrefs.GetString(GamePreferences.ApplicationVersion);
        var running = Application.Version;
        if (stored == running)
            return;

        if (stored != "")
            ClearPreferences(clearGamePreferences.Find(rule => rule.applicationVersion == running));
        CustomPlayerPrefs.SetString(GamePreferences.ApplicationVersion, running, false);
        if (stored != "")
            Listeners.Call(ApplicationVersionChanged, this, static listener => listener());
    }

    static void ClearPreferences(ClearGamePreferences? rule)
    {
        if (rule is { clearAll: true })
            CustomPlayerPrefs.DeleteAll();
        else
            foreach (var key in rule?.gamePreferences.Where(CustomPlayerPrefs.HasKey) ?? [])
                CustomPlayerPrefs.DeleteKey(key);
    }
}
