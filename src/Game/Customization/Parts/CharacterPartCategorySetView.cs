using Engine.Drawing;
using Engine.Interface;
using Engine.Localization;
using Engine.Text;
using Modules.Story;
using Quenlith.Kit;

namespace Quenlith.Customization;

/// <summary>A scrolling row of parts, and two arrows that step through the skins of the selected one.</summary>
public class CharacterPartCategorySetView : BaseSelectorSetButton<
    CharacterPartCategoryView,
    CharacterCustomizationBodypartData,
    CharacterPartVisualElementsSettings,
    CharacterPartVisualElementSettings,
    CharacterBodyPart,
    CustomizationController>
{
    public Button leftButton = null!;
    public Button rightButton = null!;
    public Label counterLabel = null!;
    public ScrollView scrollView = null!;

    CharacterCustomizationBodypartData characterCustomizationBodypartData = new();
    CustomizationController? customizationController;
    int pointer;

    /// <summary>Raised with the part and the skin's name, also for the skin that a newly selected part starts on.</summary>
    public event Action<CharacterBodyPart, string>? OnPartChange;

    List<string> Skins => characterCustomizationBodypartData.Datas;

    public override void Initialize(List<CharacterCustomizationBodypartData> data, CustomizationController? transferData)
    {
        base.Initialize(data, transferData);
        customizationController = transferData;
        leftButton.Clicked += () => Step(-1);
        rightButton.Clicked += () => Step(1);
    }

    public override void UpdateData(List<CharacterCustomizationBodypartData> data)
    {
        characterCustomizationBodypartData = new();
        ShowPointer();
        base.UpdateData(data);
        ResetScrolling();
    }

    protected override void Element_OnSelected(CharacterBodyPart type)
    {
        base.Element_OnSelected(type);
        characterCustomizationBodypartData = Elements.First(element => element.Type == type).Data;
        var recorded = customizationController?.Character?.SkinParts.GetValueOrDefault(type);
        Choose(recorded is null ? 0 : Skins.IndexOf(recorded));
    }

    /// <summary>The view shrinks to a row that fits the screen, which centres it.</summary>
    void ResetScrolling()
    {
        var row = scrollView.content!;
        scrollView.Stop();
        scrollView.Sized(Math.Min(row.Size.X, Screen.Width), scrollView.Rect().Size.Y);
        row.At(0, 0);
    }

    void Step(int direction)
    {
        AudioManager.PlayIfNamed(Sounds.Click);
        Choose(pointer + direction);
    }

    void Choose(int index)
    {
        pointer = Math.Clamp(index, 0, Math.Max(0, Skins.Count - 1));
        ShowPointer();
        if (Skins.Count > 0)
            OnPartChange?.Invoke(characterCustomizationBodypartData.dataEnumType, Skins[pointer]);
    }

    void ShowPointer()
    {
        leftButton.IsInteractable = Skins.Count > 0 && pointer > 0;
        rightButton.IsInteractable = pointer < Skins.Count - 1;
        counterLabel.Text = Skins.ElementAtOrDefault(pointer) is { Length: > 0 }
            ? $"{Skins.Take(pointer + 1).Count(IsSkin)} / {Skins.Count(IsSkin)}"
            : Texts.Find("ui.customization.none") ?? "";
    }

    static bool IsSkin(string name) => name.Length > 0;
}
