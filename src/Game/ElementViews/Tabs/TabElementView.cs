using Engine;
using Engine.Interface;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>A tab, which shows its content while it is active.</summary>
public abstract class TabElementView<TEnum, TSettings> : BaseEnumElementView<TEnum, TSettings>
    where TEnum : struct, Enum
    where TSettings : TabVisualElementSettings<TEnum>
{
    public Button button = null!;

    SceneObject? contentObject;

    /// <summary>Raised when the tab was activated, by a click or by code.</summary>
    public event Action<TEnum>? OnTabClick;

    /// <summary>Whether it is the chosen tab of its bar.</summary>
    public new bool IsActive { get; private set; }

    public virtual void SetActive(bool isActive)
    {
        IsActive = isActive;
        backImage?.Color = isActive ? CachedVisualSettings.activeColor : CachedVisualSettings.inactiveColor;
        contentObject?.SetActive(isActive);
        if (isActive)
            OnTabClick?.Invoke(EnumType);
    }

    /// <summary>Gives the tab its content, which is shown or hidden at once.</summary>
    public void SetContent(SceneObject? content)
    {
        contentObject = content;
        contentObject?.SetActive(IsActive);
    }

    protected override void OnCreated() => button.Clicked += Button_OnClick;

    void Button_OnClick()
    {
        if (IsActive)
            return;

        AudioManager.PlayIfNamed(Sounds.Switch);
        SetActive(true);
    }
}
