/*
 * Narrows a set of buttons to a single choice. A button that becomes selected, by click or by
 * code, raises its event, and the handler here passes the value on and deselects the rest.
 * UpdateData ends by selecting the first button, so listeners hear of a choice without a click.
 */
using Modules.Story;

namespace Quenlith;

/// <summary>A button for each record, of which exactly one is selected once the set is shown.</summary>
public abstract class BaseSelectorSetButton<TView, TData, TSettingsList, TSettings, TEnum, TTransfer>
    : BaseDataElementSetView<TView, TData, TSettingsList, TSettings, TEnum, TTransfer>
    where TView : BaseSelectorButton<TData, TSettings, TEnum, TTransfer>
    where TData : EnumElement<TEnum>, new()
    where TSettingsList : SelectorVisualElementsSettings<TSettings, TEnum>
    where TSettings : SelectorVisualElementSettings<TEnum>
    where TEnum : struct, Enum
{
    public event Action<TEnum>? OnElementSelected;

    /// <summary>Selects the first button.</summary>
    public void Show()
    {
        if (Elements.Count > 0)
            Elements[0].SetSelected(true);
    }

    public override void UpdateData(List<TData> data)
    {
        base.UpdateData(data);
        Show();
    }

    public override TView AddElement(TData? data)
    {
        var element = base.AddElement(data);
        element.OnSelected += Element_OnSelected;
        return element;
    }

    protected override void ElementsReturnToPool()
    {
        // A pooled button that kept this handler would report each choice twice once AddElement
        // subscribes it again.
        foreach (var element in Elements)
            element.OnSelected -= Element_OnSelected;
        base.ElementsReturnToPool();
    }

    protected virtual void Element_OnSelected(TEnum type)
    {
        // Listeners run before the former button is deselected. Deselecting raises no event, so
        // this doesn't recurse.
        OnElementSelected?.Invoke(type);
        foreach (var element in Elements.Where(element => !element.Type.Equals(type)))
            element.SetSelected(false);
    }
}
