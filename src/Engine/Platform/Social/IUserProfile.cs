using Engine.Drawing;

namespace Engine.Platform;

/// <summary>A user of a games service.</summary>
public interface IUserProfile
{
    string id { get; }

    string userName { get; }

    bool isFriend { get; }

    UserState state { get; }

    Texture? image { get; }
}
