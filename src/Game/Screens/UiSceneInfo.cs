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
}
