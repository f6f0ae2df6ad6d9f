namespace Modules.Match3;

/// <summary>A move that joins a colour ball with a piece beside it.</summary>
public class RainbowMatchPattern : MatchPattern;
