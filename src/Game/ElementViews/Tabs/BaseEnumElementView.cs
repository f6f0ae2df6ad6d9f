/*
 * Binds a cloned element to its settings entry: Initialize stores the entry, copies its value and
 * label, and names the scene object after the value.
 */
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;

namespace Quenlith;

/// <summary>A labelled element that stands for one value of an enumeration.</summary>
public abstract class BaseEnumElementView<TEnum, TSettings> : Component
    where TEnum : struct, Enum
    where TSettings : VisualElementSettings<TEnum>
{
    public Image? backImage;
    public Image? mainImage;
    public Label textLabel = null!;

    public RectTransform RectTransform => field ??= Get<RectTransform>();

    public TEnum EnumType { get; private set; }

    /// <summary>
    /// Null until Initialize has run, so anything that reads colours or sprites from it has to come
    /// later.
    /// </summary>
    public TSettings CachedVisualSettings { get; private set; } = null!;

    public virtual void Initialize(TSettings visualElementSettings)
    {
        CachedVisualSettings = visualElementSettings;
        EnumType = visualElementSettings.type;
        textLabel.Text = visualElementSettings.label;
        Owner.Name = EnumType.ToString();
    }
}
