using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Modules.Story;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>One button of a single choice. Without settings of its own it is labelled with the name of its value.</summary>
public abstract class BaseSelectorButton<TData, TSettings, TEnum, TTransfer> : BaseDataElementView<TData, TSettings, TEnum, TTransfer>
    where TData : EnumElement<TEnum>
    where TSettings : SelectorVisualElementSettings<TEnum>
    where TEnum : struct, Enum
{
    public Image? mainImage;
    public Label? textLabel;
    public Button button = null!;

    /// <summary>Shown while the button is selected.</summary>
    public SceneObject? contentObject;

    public event Action<TEnum>? OnSelected;

    public bool IsSelected { get; private set; }

    public override void Initialize(CommonVisualSettings commonVisualSettings, TSettings? visualSettings, TData data, TTransfer? transferData)
    {
        base.Initialize(commonVisualSettings, visualSettings, data, transferData);
        textLabel?.Text = visualSettings?.label ?? Type.ToString();
        mainImage?.Sprite = commonVisualSettings.backSprite;

        // A button from the pool may have been the selected one of another list.
        SetSelected(false);
    }

    public virtual void SetSelected(bool isSelected)
    {
        IsSelected = isSelected;
        mainImage?.Color = CachedCommonVisualSettings.BackColor(isSelected);
        textLabel?.Color = CachedCommonVisualSettings.ItemColor(isSelected);
        contentObject?.SetActive(isSelected);
        if (isSelected)
            OnSelected?.Invoke(Type);
    }

    protected override void OnCreated() => button.Clicked += Button_OnClick;

    void Button_OnClick()
    {
        if (IsSelected)
            return;

        AudioManager.PlayIfNamed(Sounds.Switch);
        SetSelected(true);
    }
}
