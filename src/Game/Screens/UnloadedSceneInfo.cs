using Engine;

namespace Quenlith;

/// <summary>A screen on its way out, and what follows when its scene has gone.</summary>
record UnloadedSceneInfo(string sceneName, Action? unloadedCallback, Scene scene);
