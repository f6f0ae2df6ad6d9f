namespace Quenlith.Asset;

/// <summary>The keys by which the game asks for assets in the tables of <see cref="AssetPaths"/>. Not used by the game.</summary>
public static class AssetKey
{
    public static class Audio
    {
        public const string MainMenuTheme = "MainMenuTheme";
        public const string Match3Theme = "Match3Theme";
        public const string ButtonClik1 = "ButtonClik1";
        public const string ButtonClik2 = "ButtonClik2";
        public const string ButtonClik3 = "ButtonClik3";
        public const string Selfie = "Selfie";
        public const string StarFly = "StarFly";
    }

    public static class Effect;
}
