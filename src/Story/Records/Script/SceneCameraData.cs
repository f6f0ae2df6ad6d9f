namespace Modules.Story;

/// <summary>Holds nothing: a scene's camera is given state by state, in <see cref="StateCameraData"/>.</summary>
public class SceneCameraData;
