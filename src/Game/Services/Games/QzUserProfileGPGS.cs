using Engine.Drawing;
using Engine.Platform;

namespace Quenlith.Services;

/// <summary>A user of the games service, of whom only id and name are known.</summary>
public class QzUserProfileGPGS : IUserProfile
{
    public QzUserProfileGPGS(QzNativeUserProfile profile) => CopyFields(profile);

    protected QzUserProfileGPGS() { }

    public string id { get; private set; } = "";

    public string userName { get; private set; } = "";

    public bool isFriend => false;

    public UserState state => UserState.Online;

    public Texture? image => null;

    public void CopyFields(QzNativeUserProfile profile)
    {
        id = profile.id;
        userName = profile.displayName;
    }
}
