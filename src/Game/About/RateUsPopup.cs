namespace Quenlith;

/// <summary>Asks what the player thinks of the game. Not used by the game.</summary>
public class RateUsPopup : BasePopup;
