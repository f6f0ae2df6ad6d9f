namespace Engine.Platform;

/// <summary>Whether a user can be reached.</summary>
public enum UserState
{
    Online = 0,
    Offline = 1,
}
