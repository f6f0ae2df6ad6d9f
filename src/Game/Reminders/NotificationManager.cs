using Modules.Saving;
using Modules.Singletons;

namespace Quenlith;

/// <summary>Keeps whether the player wants to be reminded of the game.</summary>
public class NotificationManager : SingletonComponent<NotificationManager>, IInitializable
{
    bool isEnableNotification = true;

    public bool IsEnableNotification
    {
        get => isEnableNotification;
        set
        {
            if (isEnableNotification == value)
                return;

            isEnableNotification = value;
            CustomPlayerPrefs.SetBool(GamePreferences.IsEnableNotification, value, false);
        }
    }

    public void Initialize() => isEnableNotification = CustomPlayerPrefs.GetBool(GamePreferences.IsEnableNotification, true);
}
