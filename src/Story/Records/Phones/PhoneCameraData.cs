using System.Numerics;

namespace Modules.Story;

/// <summary>Where the phone's camera looks.</summary>
public class PhoneCameraData
{
    public Vector3 cameraPosition;

    /// <summary>Half the height of what it sees, in units.</summary>
    public float fieldOfView = 270;

    public PhoneCameraData() { }

    public PhoneCameraData(PhoneCameraData other)
    {
        cameraPosition = other.cameraPosition;
        fieldOfView = other.fieldOfView;
    }
}
