namespace Modules.Story;

/// <summary>Holds nothing: a scene's camera is given state by state, in <see cref="StateCameraData"/>. Not used by the game.</summary>
public class SceneCameraData;
