using Modules.Match3;

namespace Quenlith.Tutorial;

/// <summary>Teaches a swap of two objects of given kinds, in either order. An empty list of colours accepts any.</summary>
public class BoosterTutorial : CriticalTutorial
{
    public List<ObjectType> firstObjectTypes = [];
    public List<ObjectColor> firstObjectColors = [];
    public List<ObjectType> secondObjectTypes = [];
    public List<ObjectColor> secondObjectColors = [];

    protected override bool Fits(MatchInfo move) =>
        IsPair(move.replacingObject!, move.matchPartObject!) || IsPair(move.matchPartObject!, move.replacingObject!);

    static bool Is(BoardObject piece, List<ObjectType> types, List<ObjectColor> colors) =>
        types.Contains(piece.ObjectType) && (colors.Count == 0 || piece.ColorModule.Enabled && colors.Contains(piece.Color));

    bool IsPair(BoardObject first, BoardObject second) =>
        Is(first, firstObjectTypes, firstObjectColors) && Is(second, secondObjectTypes, secondObjectColors);
}
