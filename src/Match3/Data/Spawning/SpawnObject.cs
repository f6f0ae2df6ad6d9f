using Engine;

namespace Modules.Match3.Data;

/// <summary>
/// One row of a spawn table. A row of the kind <see cref="ObjectType.Void"/> with layers is never spawned itself:
/// it lays its layers on plain pieces that were picked from the same table.
/// </summary>
public class SpawnObject : IEquatable<SpawnObject>
{
    public BoardObjectData? ObjectData;

    /// <summary>Whether the table gives a colour at the moment of spawning, instead of the row's own.</summary>
    public bool IsOverrideColorWithRandom;

    /// <summary>The row's weight among all rows; for layers, the chance from 0 to 1 that they are laid.</summary>
    public float Chance;

    public SpawnObject() { }

    public SpawnObject(BoardObjectData? objectData, bool isOverrideColorWithRandom, float chance)
    {
        ObjectData = objectData;
        IsOverrideColorWithRandom = isOverrideColorWithRandom;
        Chance = chance;
    }

    internal bool HasChance => Chance > float.Epsilon;

    internal bool IsPlainPiece => ObjectData?.Type == ObjectType.Object;

    /// <summary>Pieces and letters without a colour get one too: they would match only each other.</summary>
    internal bool HasRandomColor =>
        IsOverrideColorWithRandom || ObjectData is { Type: ObjectType.Object or ObjectType.RandomColored or ObjectType.Mail, Color: ObjectColor.None };

    /// <summary>Such a row only marks the spawner as one from which the goal's artifacts come.</summary>
    internal bool IsArtifact => ObjectData is { } data && Blueprints.Library.Blueprints?[data.Type] is { IsArtifact: true };

    internal bool IsProtectionOverlay => ObjectData is { Type: ObjectType.Void, Protections.Count: > 0 };

    /// <summary>A shallow copy: the object data is shared.</summary>
    public SpawnObject Clone() => new(ObjectData, IsOverrideColorWithRandom, Chance);

    internal SpawnObject DeepCopy() => new(ObjectData is null ? null : new BoardObjectData(ObjectData), IsOverrideColorWithRandom, Chance);

    public bool Equals(SpawnObject? that) =>
        this == that || that is not null
            && IsOverrideColorWithRandom == that.IsOverrideColorWithRandom
            && Floats.AreNearlyEqual(Chance, that.Chance)
            && (ObjectData?.Equals(that.ObjectData) ?? that.ObjectData is null);
}
