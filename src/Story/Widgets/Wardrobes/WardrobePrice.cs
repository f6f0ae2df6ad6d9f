namespace Modules.Story;

/// <summary>Wardrobe prices are summed in whole hundredths of a star, so that trying sets on and off never changes the sum.</summary>
public static class WardrobePrice
{
    public const int HundredthsPerStar = 100;

    /// <summary>Keeps a price such as 1.1, which a float stores as slightly more, from being rounded up to 111.</summary>
    const double Tolerance = 0.001;

    /// <summary>A price rounded up to hundredths.</summary>
    public static int InHundredths(float stars) => (int)Math.Ceiling((double)stars * HundredthsPerStar - Tolerance);
}
