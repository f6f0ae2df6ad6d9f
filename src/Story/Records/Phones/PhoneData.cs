using Engine;

namespace Modules.Story;

/// <summary>What the phone shows in a state.</summary>
public class PhoneData
{
    /// <summary>Empties the conversation first.</summary>
    public bool isClear;

    public PhoneActionType phoneActionType;
    public PhoneCameraData cameraData = new();
    [Stored] LocalizedStringSet titles = new();

    public PhoneData() { }

    public PhoneData(PhoneData other)
    {
        isClear = other.isClear;
        phoneActionType = other.phoneActionType;
        cameraData = new PhoneCameraData(other.cameraData);
        titles = new LocalizedStringSet(other.titles);
    }

    /// <summary>The name of the app on the launch screen.</summary>
    public LocalizedStringSet Titles => titles;
}
