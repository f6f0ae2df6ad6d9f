namespace Quenlith;

/// <summary>A request to load a screen or popup scene.</summary>
class UiSceneInfo
{
    internal required string sceneName;
    internal required UiManager.SceneType sceneType;

    /// <summary>Passed to the control's Initialize.</summary>
    internal object? sceneSettings;

    internal UiControlCallbacksInfo uiControlCallbacksInfo;
    internal bool immediately;

    /// <summary>Whether the control was initialized and shown without an exception.</summary>
    internal bool wasShown;

    /// <summary>Whether the unload of its scene has been requested.</summary>
    internal bool isClosed;
}
