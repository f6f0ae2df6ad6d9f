using System.Numerics;
using Engine.Tweens;

namespace Modules.Story;

/// <summary>Where the camera goes in a state, and the music that plays.</summary>
public class StateCameraData
{
    /// <summary>Seconds of the move.</summary>
    public float time;

    public Vector3 position = new(0, 0, -500);
    public float fieldOfView = 60;

    /// <summary>How strongly the background is blurred.</summary>
    public float depthOfField;

    public Ease curveType;
    public string music = "silence";

    public StateCameraData() { }

    public StateCameraData(StateCameraData other)
    {
        time = other.time;
        position = other.position;
        fieldOfView = other.fieldOfView;
        depthOfField = other.depthOfField;
        curveType = other.curveType;
        music = other.music;
    }

    public void CopyParameters(StateCameraData source)
    {
        time = source.time;
        position = source.position;
        fieldOfView = source.fieldOfView;
        curveType = source.curveType;
    }
}
