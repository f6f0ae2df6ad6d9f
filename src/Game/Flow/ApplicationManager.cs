using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Storage;
using Modules.Assets;
using Modules.Logging;
using Modules.SceneObjects;
using Modules.Singletons;
using Quenlith.Services;

namespace Quenlith;

/// <summary>
/// The root of the game: it makes all other managers, in the order of its lists, gives them their frames, and tells what
/// happens to the application.
/// </summary>
public partial class ApplicationManager : SingletonComponent<ApplicationManager>
{
    const string BuildInfoFileName = "build_info";

    /// <summary>Nobody sees finer dots than that.</summary>
    const float MostDotsPerInch = 350;

    /// <summary>Managers that are there when the game starts.</summary>
    public List<AssetLinkWrapper> preLoadManagersTemplates = [];

    /// <summary>Managers that come after the others are initialized. They don't hear of the start.</summary>
    public List<AssetLinkWrapper> postLoadManagersTemplates = [];

    LoaderScreen? loaderScreen;

    /// <summary>The number of the build, in debug builds.</summary>
    public string? BuildNumberText { get; private set; }

    /// <summary>The loading screen hides everything else.</summary>
    public bool IsLoading => loaderScreen.IsAlive() && loaderScreen.IsHidden;

    /// <summary>The first screen is there: the loading screen goes as soon as its time is over.</summary>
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
            BuildNumberText = ReadBuildNumber();
        QzActivity.SetDebugEnable(CustomDebug.Enable);
        LimitResolution();

        Scenes.Load(ScenesNames.LoaderScene);
        Scenes.WhenLoaded += FindLoader;
        StartRoutine(CreateManagers(preLoadManagersTemplates, StartApplication));
    }

    static void LimitResolution()
    {
        var width = Screen.Width * Screen.Density;
        var height = Screen.Height * Screen.Density;
        if (Screen.DotsPerInch > MostDotsPerInch)
        {
            var factor = MostDotsPerInch / Screen.DotsPerInch;
            width = MathF.Truncate(factor * width);
            height = MathF.Truncate(factor * height);
            Screen.MostDensity = height / Screen.Height;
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

        // All are requested at once: one after the other, every manager would add a frame to the start.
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

    static string? ReadBuildNumber() =>
        Resources.Find<TextAsset>(BuildInfoFileName) is { } asset
            ? StoredText.Read<Dictionary<string, string>>(asset.Text).GetValueOrDefault(BuildInfo.BuildNumberKey, "")
            : null;
}
