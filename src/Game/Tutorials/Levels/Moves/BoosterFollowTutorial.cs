using Modules.Match3;

namespace Quenlith.Tutorial;

/// <summary>Teaches a match of a booster with pieces of one kind and colour, which sets it off.</summary>
public sealed class BoosterFollowTutorial : CriticalTutorial
{
    public List<ObjectType> targetObjectTypes = [];
    public ObjectColor matchColor;
    public ObjectType matchObjectsType;

    protected override bool Fits(MatchInfo move) =>
        move.matchedObjects.Find(piece => targetObjectTypes.Contains(piece.ObjectType)) is { } booster
        && move.matchedObjects.TrueForAll(piece => piece == booster || piece.ObjectType == matchObjectsType && piece.Color == matchColor);
}
