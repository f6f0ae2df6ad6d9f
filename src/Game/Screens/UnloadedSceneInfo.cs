using Engine;

namespace Quenlith;

/// <summary>A screen that is being hidden, with the callback for when its scene has unloaded.</summary>
record UnloadedSceneInfo(string sceneName, Action? unloadedCallback, Scene scene);
