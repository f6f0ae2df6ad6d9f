namespace Quenlith;

/// <summary>A screen or popup whose scene was asked for.</summary>
class UiSceneInfo
{
    internal required string sceneName;
    internal required UiManager.SceneType sceneType;

    /// <summary>Handed to the control when it is there.</summary>
    internal object? sceneSettings;

    internal UiControlCallbacksInfo uiControlCallbacksInfo;
    internal bool immediately;

    /// <summary>The control was set up and told to show without a failure.</summary>
    internal bool wasShown;

    /// <summary>The unload of its scene has been asked for.</summary>
    internal bool isClosed;
}
