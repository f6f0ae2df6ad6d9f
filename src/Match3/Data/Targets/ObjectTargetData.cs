namespace Modules.Match3.Data;

/// <summary>Collect objects of a kind, of one colour or of any.</summary>
public class ObjectTargetData : TargetData
{
    public ObjectType ObjectType;
    public ObjectColor? Color;

    public ObjectTargetData() { }

    public ObjectTargetData(ObjectType type, ObjectColor? color, ushort count) : base(count)
    {
        ObjectType = type;
        Color = color;
    }

    public override bool IsValidObject(BoardObject boardObject) =>
        boardObject.ObjectType == ObjectType && (Color is null || boardObject.Color == Color);

    public override ObjectTargetData Clone() => new(ObjectType, Color, Count);
}
