namespace Modules.Match3;

/// <summary>Who caused a match. Only the player's costs a move.</summary>
public enum MatchInitiator : ushort
{
    Automatic = 0,
    PlayerInput = 1,
}
