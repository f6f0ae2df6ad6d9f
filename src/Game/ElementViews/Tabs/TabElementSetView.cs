using Engine;

namespace Quenlith;

/// <summary>A tab bar. It starts on its first tab, without a call of <see cref="Element_OnTabClick"/>.</summary>
public abstract class TabElementSetView<TView, TEnum, TSettingsList, TSettings> : BaseEnumElementSetView<TView, TEnum, TSettingsList, TSettings>
    where TView : TabElementView<TEnum, TSettings>
    where TEnum : struct, Enum
    where TSettingsList : TabVisualElementsSettings<TSettings, TEnum>
    where TSettings : TabVisualElementSettings<TEnum>
{
    protected override void ElementsInitialize()
    {
        base.ElementsInitialize();
        foreach (var tab in Elements)
        {
            tab.SetActive(tab == Elements[0]);
            tab.SetContent(ContentOf(tab.EnumType));
            tab.OnTabClick += Element_OnTabClick;
        }
    }

    /// <summary>What a tab shows while it is active, or null.</summary>
    protected virtual SceneObject? ContentOf(TEnum type) => null;

    protected virtual void Element_OnTabClick(TEnum type)
    {
        foreach (var tab in Elements.Where(tab => !tab.EnumType.Equals(type)))
            tab.SetActive(false);
    }
}
