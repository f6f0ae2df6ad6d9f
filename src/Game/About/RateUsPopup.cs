namespace Quenlith;

/// <summary>Asks what the player thinks of the game.</summary>
public class RateUsPopup : BasePopup;
