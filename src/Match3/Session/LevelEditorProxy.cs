using Engine;
using Engine.Interface;
using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>
/// Connects a level editor and the game without either referencing the other. In normal play there is no editor: both flags are false
/// and every getter returns null. If a hook has several handlers, the last one's result counts.
/// </summary>
public static class LevelEditorProxy
{
    static readonly Static<State> state = new(() => new State());

    public static event Action LevelEditorStartLoaded { add => Now.startLoaded += value; remove => Now.startLoaded -= value; }

    public static event Action LevelEditorLoading { add => Now.loading += value; remove => Now.loading -= value; }

    public static event Action Proxy_Load { add => Now.load += value; remove => Now.load -= value; }

    public static event Action Proxy_UnloadLevel { add => Now.unloadLevel += value; remove => Now.unloadLevel -= value; }

    public static event Func<RectTransform?> Proxy_LeftPanelTransformation { add => Now.leftPanel += value; remove => Now.leftPanel -= value; }

    public static event Func<RectTransform?> Proxy_RightPanelTransformation { add => Now.rightPanel += value; remove => Now.rightPanel -= value; }

    public static event Func<RectTransform?> Proxy_UpPanelTransformation { add => Now.upPanel += value; remove => Now.upPanel -= value; }

    public static event Func<LevelData?> Proxy_LevelData { add => Now.levelData += value; remove => Now.levelData -= value; }

    public static event Func<Direction> Proxy_ToyRocketDirection { add => Now.rocketDirection += value; remove => Now.rocketDirection -= value; }

    public static bool DoesLevelEditorExist { get => Now.exists; set => Now.exists = value; }

    /// <summary>Whether an editor has been enabled at some time since the game started.</summary>
    public static bool HasLevelEditorEverExisted { get => Now.hasExisted; set => Now.hasExisted = value; }

    public static LevelData? LevelData => Now.levelData?.Invoke();

    public static RectTransform? LeftPanelTransformation => Now.leftPanel?.Invoke();

    public static RectTransform? RightPanelTransformation => Now.rightPanel?.Invoke();

    public static RectTransform? UpPanelTransformation => Now.upPanel?.Invoke();

    /// <summary>None without an editor.</summary>
    public static Direction ToyRocketDirection => Now.rocketDirection?.Invoke() ?? Direction.None;

    static State Now => state.Value;

    public static void LevelEditor_OnEnable()
    {
        DoesLevelEditorExist = true;
        HasLevelEditorEverExisted = true;
    }

    public static void LevelEditor_OnDisable() => DoesLevelEditorExist = false;

    public static void LevelEditor_LevelEditorStartLoaded() => Now.startLoaded?.Invoke();

    public static void LevelEditor_LevelEditorLoading() => Now.loading?.Invoke();

    /// <summary>Asks the editor to load.</summary>
    public static void Load() => Now.load?.Invoke();

    /// <summary>Asks the editor to unload its level.</summary>
    public static void UnloadLevel() => Now.unloadLevel?.Invoke();

    sealed class State
    {
        internal Action? startLoaded;
        internal Action? loading;
        internal Action? load;
        internal Action? unloadLevel;
        internal Func<RectTransform?>? leftPanel;
        internal Func<RectTransform?>? rightPanel;
        internal Func<RectTransform?>? upPanel;
        internal Func<LevelData?>? levelData;
        internal Func<Direction>? rocketDirection;
        internal bool exists;
        internal bool hasExisted;
    }
}
