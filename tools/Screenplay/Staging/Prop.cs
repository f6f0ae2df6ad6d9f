using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Storage;
using Modules.Story;

namespace Screenplay;

/// <summary>
/// An object on the stage other than a person. Its position and size are as seen in a wide shot, whatever its depth. It is immutable
/// once it is part of a <see cref="Stage"/>: a direction changes a copy.
/// </summary>
sealed class Prop(SceneObjectData declaration, StateObjectData record)
{
    /// <summary>There is one place at a time, whatever its picture.</summary>
    internal const string PlaceId = "place";

    internal SceneObjectData Declaration => declaration;

    /// <summary>Holds all but the position, the scale and the layer.</summary>
    internal StateObjectData Record => record;

    internal Vector2 At { get; set; }

    internal Vector2 Scale { get; set; } = Vector2.One;

    internal float Depth { get; set; } = Lens.BehindDepth;

    /// <summary>Null to decide by its depth.</summary>
    internal bool? IsBlurred { get; set; }

    /// <summary>The size of a place's picture, which the camera must not look beyond.</summary>
    internal Vector2 Size { get; private init; }

    internal bool CanBeTinted => record is StateSpriteObjectData or StateTextObjectData;

    internal Color32 Tint
    {
        get => (record as StateSpriteObjectData)?.color ?? (record as StateTextObjectData)?.color ?? Color.White;
        set
        {
            (record as StateSpriteObjectData)?.color = value;
            (record as StateTextObjectData)?.color = value;
        }
    }

    internal static Prop Place(SceneSpriteObjectData declaration, Vector2 size) => new(declaration, new StateSpriteObjectData())
    {
        Depth = Lens.PlaceDepth,
        Size = size,
        Scale = new Vector2(Math.Max(Screen.Width / size.X, Screen.Height / size.Y)),
    };

    internal Prop Copy() => new(declaration, CopyRecord()) { At = At, Scale = Scale, Depth = Depth, IsBlurred = IsBlurred, Size = Size };

    /// <summary>Puts another thing of the same kind in this one's place.</summary>
    internal Prop ReplacedBy(Prop other)
    {
        if (other.Declaration.GetType() != declaration.GetType())
            throw new ScreenplayException($"'{declaration.Name}' is already shown under that name, and is no such thing; hide it first");

        other.At = At;
        other.Scale = Scale;
        other.Depth = Depth;
        other.IsBlurred = IsBlurred;
        other.Tint = Tint;
        other.Record.rotation = record.rotation;
        other.Record.leftOriented = record.leftOriented;
        return other;
    }

    /// <summary>The record that a state gets.</summary>
    internal StateObjectData ToRecord()
    {
        var placed = CopyRecord();
        var magnification = Lens.MagnificationAt(Depth);
        placed.guid = declaration.guid;
        placed.position = new Vector3(At * magnification, Depth);
        placed.scale = new Vector3(Scale * magnification, 1);
        placed.backgroundObject = IsBlurred ?? Depth > Lens.BehindDepth;
        return placed;
    }

    internal bool LooksLike(Prop other) => StoredText.Write(ToRecord().InState()) == StoredText.Write(other.ToRecord().InState());

    StateObjectData CopyRecord() => record switch
    {
        StateSpriteObjectData sprite => new StateSpriteObjectData(sprite),
        StateTextObjectData text => new StateTextObjectData(text),
        StateAnimatedObjectData puppet => new StateAnimatedObjectData(puppet),
        _ => new StateParticleSystemObjectData((StateParticleSystemObjectData)record),
    };
}
