namespace Screenplay;

/// <summary>What directions ask of the wardrobe that follows them.</summary>
sealed class WardrobeCues
{
    /// <summary>What the heroine plays when each star lights up; null for the usual reactions.</summary>
    internal List<string>? Reactions { get; set; }

    /// <summary>What she plays when an outfit of that many stars is chosen; null for the usual animation.</summary>
    internal List<string>? Confirmations { get; set; }

    /// <summary>The stars that the bar shows however cheap the outfit is.</summary>
    internal int FewestStars { get; set; }
}
