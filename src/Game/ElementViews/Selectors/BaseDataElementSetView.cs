using System.Numerics;
using Engine;
using Modules.Pools;
using Modules.Story;

namespace Quenlith;

/// <summary>Shows one pooled element for each record of a list.</summary>
public abstract class BaseDataElementSetView<TView, TData, TSettingsList, TSettings, TEnum, TTransfer> : Component
    where TView : BaseDataElementView<TData, TSettings, TEnum, TTransfer>
    where TData : EnumElement<TEnum>, new()
    where TSettingsList : VisualElementsSettings<TSettings, TEnum>
    where TSettings : VisualElementSettings<TEnum>
    where TEnum : struct, Enum
{
    public Transform contentTransform = null!;
    public TView elementTemplate = null!;
    public TSettingsList visualElementsSettings = null!;

    readonly List<TView> elements = [];
    List<TData> elementsData = [];
    TTransfer? currentTransferData;

    public IReadOnlyList<TView> Elements => elements;

    /// <param name="transferData">Passed to every element.</param>
    public virtual void Initialize(List<TData> data, TTransfer? transferData)
    {
        currentTransferData = transferData;
        AddElements(data);
    }

    public virtual void UpdateData(List<TData> data)
    {
        ElementsReturnToPool();
        elements.Clear();
        AddElements(data);
    }

    /// <summary>For null, a new record is added to the list and shown.</summary>
    public virtual TView AddElement(TData? data)
    {
        if (data is null)
        {
            data = new TData();
            elementsData.Add(data);
        }

        var element = ObjectPoolHelper.Clone(elementTemplate.Owner).Get<TView>();
        element.Transform.LocalPosition = Vector3.Zero;
        element.Transform.LocalScale = Vector3.One;
        element.Transform.SetParent(contentTransform, keepWorldPlacement: false);
        element.Initialize(visualElementsSettings.CommonSettings, visualElementsSettings.Find(data.dataEnumType), data, currentTransferData);
        elements.Add(element);
        return element;
    }

    protected virtual void ElementsReturnToPool()
    {
        foreach (var element in elements)
            ObjectPoolHelper.ReturnToPool(element.Owner);
    }

    void AddElements(List<TData> data)
    {
        elementsData = data;
        foreach (var record in data.ToList())
            AddElement(record);
    }
}
