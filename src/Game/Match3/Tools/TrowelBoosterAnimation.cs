namespace Quenlith.Match3;

/// <summary>The trowel hits as the hammer does.</summary>
public class TrowelBoosterAnimation : HammerBoosterAnimation;
