/*
 * Builds a row of views from a settings asset: Show runs ElementsInitialize, which clones the
 * template under the content transform once per entry and keeps the clones in the order of the
 * settings.
 */
using Engine;

namespace Quenlith;

/// <summary>Makes one element from a template for each entry of its settings.</summary>
public abstract class BaseEnumElementSetView<TView, TEnum, TSettingsList, TSettings> : Component
    where TView : BaseEnumElementView<TEnum, TSettings>
    where TEnum : struct, Enum
    where TSettingsList : VisualElementsSettings<TSettings, TEnum>
    where TSettings : VisualElementSettings<TEnum>
{
    public Transform contentTransform = null!;
    public TView elementTemplate = null!;
    public TSettingsList visualElementsSettings = null!;

    readonly List<TView> elements = [];

    public IReadOnlyList<TView> Elements => elements;

    public virtual void Initialize(object? transferObject) { }

    /// <summary>Call it once: each call adds the elements anew.</summary>
    public virtual void Show(object? transferObject) => ElementsInitialize();

    protected virtual void ElementsInitialize()
    {
        // An element is initialized before it is listed, so whoever reads Elements finds its type
        // and settings set. Subclasses that extend this step must call the base first, as the list
        // is empty until then.
        foreach (var settings in visualElementsSettings.Elements)
        {
            var element = elementTemplate.Instantiate(contentTransform);
            element.Initialize(settings);
            elements.Add(element);
        }
    }
}
