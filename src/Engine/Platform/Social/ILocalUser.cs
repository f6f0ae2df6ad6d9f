namespace Engine.Platform;

/// <summary>The player, as a games service knows them.</summary>
public interface ILocalUser : IUserProfile
{
    IUserProfile[] friends { get; }

    bool authenticated { get; }

    bool underage { get; }

    void Authenticate(Action<bool>? callback);

    void Authenticate(Action<bool, string> callback);

    void LoadFriends(Action<bool> callback);
}
