using Modules.Match3.Blueprints;

namespace Modules.Match3.Data;

/// <summary>One object on the board, with the layers that lie on the object itself.</summary>
public class BoardObjectData : ProtectableObjectData, IEquatable<BoardObjectData>
{
    public ObjectType Type = ObjectType.Object;
    public ObjectColor Color = ObjectColor.None;
    public int Health = 1;

    /// <summary>The colours of the parts of a big object that is made of parts.</summary>
    public List<ObjectColor>? bigObjectParts;

    /// <summary>What only this kind of object needs to know.</summary>
    public ExternalBoardObjectData? externalData;

    public BoardObjectData() { }

    public BoardObjectData(ObjectType type) : this(type, ObjectColor.None) { }

    /// <summary>An object with the most health that its kind can have.</summary>
    public BoardObjectData(ObjectType type, ObjectColor color) : this(type, color, Library.MaxHealthOf(type)) { }

    public BoardObjectData(ObjectType type, ObjectColor color, int hp)
    {
        Type = type;
        Color = color;
        Health = hp;
    }

    /// <summary>A copy that shares nothing with its source.</summary>
    public BoardObjectData(BoardObjectData that) : this(that.Type, that.Color, that.Health)
    {
        Protections = that.Protections?.ConvertAll(protection => new ProtectionData(protection));
        bigObjectParts = that.bigObjectParts?.ToList();
        externalData = that.externalData?.Clone();
    }

    /// <summary>A snapshot of a live object; it shares the object's external data.</summary>
    public BoardObjectData(BoardObject boardObject) : base(boardObject)
    {
        Type = boardObject.ObjectType;
        Color = boardObject.Color;
        Health = boardObject.Health;
        bigObjectParts = boardObject.BigObjectWithPartsInfo?.ToList();
        externalData = boardObject.ExternalData;
    }

    /// <summary>Compares what the object is, not the layers on it; external data must be the same record.</summary>
    public bool Equals(BoardObjectData? that) =>
        this == that || that is not null
            && Type == that.Type
            && Color == that.Color
            && Health == that.Health
            && externalData == that.externalData
            && CollectionUtility.AreCollectionsEqualStruct(bigObjectParts, that.bigObjectParts);
}
