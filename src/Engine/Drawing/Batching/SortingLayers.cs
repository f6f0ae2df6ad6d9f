namespace Engine.Drawing;

/// <summary>The named sorting layers, which are the first criterion of the draw order.</summary>
public static class SortingLayers
{
    /// <summary>The id of the layer "Default".</summary>
    public const int Default = 0;

    static readonly string[] backToFront =
    [
        "Background", "Plane", "Character", "Default", "FXProtectionsUnder", "Protections", "FXProtectionsUpper",
        "FXObjectsUnder", "Objects", "FXObjectsUpper", "FXObjectProtectionsUnder", "ObjectProtections",
        "FXObjectProtectionsUpper", "BoardMask", "BoardMaskUpper", "UI",
    ];

    static readonly int defaultRank = Array.IndexOf(backToFront, "Default");

    /// <summary>All names, back to front.</summary>
    public static IReadOnlyList<string> Names => backToFront;

    /// <summary>The id of a layer; an unknown name is logged and gives that of "Default".</summary>
    public static int IdOf(string name)
    {
        var rank = Array.IndexOf(backToFront, name);
        if (rank >= 0)
            return rank - defaultRank;

        Log.Warning($"There is no sorting layer '{name}'.");
        return Default;
    }

    public static string NameOf(int id) => backToFront[RankOf(id)];

    /// <summary>A layer's index in the draw order, from 0 at the back; 0 for an unknown id.</summary>
    public static int RankOf(int id)
    {
        var rank = id + defaultRank;
        return (uint)rank < (uint)backToFront.Length ? rank : 0;
    }
}
