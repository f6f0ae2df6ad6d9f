/*
 * Pairs a character's animation with a camera, and copies both as new objects, so changing a
 * copy's pose or view leaves the source as it was.
 */
namespace Modules.Story;

/// <summary>Pose and camera of a selfie.</summary>
public class SelfieSettingsData
{
    public StoryObjectAnimationData characterAnimationData = new();
    public PhoneCameraData cameraData = new();

    public SelfieSettingsData() { }

    public SelfieSettingsData(SelfieSettingsData other)
    {
        characterAnimationData = new StoryObjectAnimationData(other.characterAnimationData);
        cameraData = new PhoneCameraData(other.cameraData);
    }
}
