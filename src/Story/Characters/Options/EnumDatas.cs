using Engine;

namespace Modules.Story;

/// <summary>A list that is looked up by a value of an enumeration.</summary>
public class EnumDatas<TEnum, TData> : EnumElement<TEnum> where TEnum : struct, Enum
{
    [Stored] List<TData> datas = [];

    public EnumDatas() { }

    /// <summary>Copies the list; its elements are shared with the source.</summary>
    public EnumDatas(EnumDatas<TEnum, TData> other) : base(other) => datas.AddRange(other.datas);

    public List<TData> Datas => datas;

    public bool IsDataCountValidated => datas.Count > 0;
}
