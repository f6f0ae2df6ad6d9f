namespace Modules.Match3.Data;

/// <summary>Lead cookies along their heart ways to the hamsters.</summary>
public class HeartsTargetData : TargetData
{
    /// <summary>One way for each cookie.</summary>
    public List<HeartsInfo>? HeartsList;

    public HeartsTargetData() { }

    public HeartsTargetData(List<HeartsInfo>? coordinates, ushort count) : base(count) => HeartsList = coordinates;

    public override bool IsValidObject(BoardObject boardObject) => boardObject.ObjectType == ObjectType.Cookie;

    public override bool IsSpecialUpdatedTarget() => true;

    /// <summary>Cookies shorten the ways of the copy as they walk.</summary>
    public override HeartsTargetData Clone() => new(HeartsList?.ConvertAll(way => way.Clone()), Count);
}
