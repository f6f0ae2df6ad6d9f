using Engine;
using Modules.Story;

namespace Quenlith;

/// <summary>An element that shows one data record.</summary>
public abstract class BaseDataElementView<TData, TSettings, TEnum, TTransfer> : Component
    where TData : EnumElement<TEnum>
    where TSettings : VisualElementSettings<TEnum>
    where TEnum : struct, Enum
{
    public TEnum Type { get; private set; }

    public TData Data { get; private set; } = null!;

    /// <summary>Null when the set's settings have no entry for the record.</summary>
    protected TSettings? CachedVisualSettings { get; private set; }

    protected CommonVisualSettings CachedCommonVisualSettings { get; private set; }

    public virtual void Initialize(CommonVisualSettings commonVisualSettings, TSettings? visualSettings, TData data, TTransfer? transferData)
    {
        Data = data;
        Type = data.dataEnumType;
        CachedVisualSettings = visualSettings;
        CachedCommonVisualSettings = commonVisualSettings;
    }
}
