using Engine;
using Modules.Story;

namespace Quenlith.Customization;

/// <summary>The top tab bar. It switches the pages, and passes what is chosen on them to the controller.</summary>
public class CustomizationCategorySetView : TabElementSetView<
    CustomizationCategoryView, CustomizationCategory, CustomizationCategoryVisualElementsSettings, CustomizationCategoryVisualElementSettings>
{
    public GeneralCategorySetView generalCategorySetView = null!;
    public CharacterPartCategorySetView characterPartCategorySetView = null!;

    CustomizationController customizationController = null!;
    CharacterCustomizationGenderData characterCustomizationGenderDatas = null!;
    bool isCameraChangeEnable;

    CharacterCustomizationData Options => customizationController.CharacterCustomizationData;

    List<CharacterCustomizationBodypartData> FirstParts => characterCustomizationGenderDatas.Datas.FirstOrDefault()?.Datas ?? [];

    /// <param name="transferObject">The <see cref="CustomizationController"/>.</param>
    public override void Initialize(object? transferObject)
    {
        ArgumentNullException.ThrowIfNull(transferObject);
        customizationController = (CustomizationController)transferObject;
        characterCustomizationGenderDatas = Options.GenderDatas[0];

        generalCategorySetView.Initialize(Options);
        generalCategorySetView.characterSkinColorController.Initialize(customizationController);
        generalCategorySetView.OnGenderSelected += ChangeGender;
        characterPartCategorySetView.OnPartChange += ChangePart;
        characterPartCategorySetView.Initialize(FirstParts, customizationController);
    }

    public override void Show(object? transferObject)
    {
        base.Show(transferObject);
        generalCategorySetView.Show(Options);
    }

    protected override SceneObject ContentOf(CustomizationCategory type) =>
        type == CustomizationCategory.General ? generalCategorySetView.Owner : characterPartCategorySetView.Owner;

    protected override void Element_OnTabClick(CustomizationCategory type)
    {
        base.Element_OnTabClick(type);

        // Two tabs share the part selector, and the inactive one has just hidden it.
        ContentOf(type).SetActive(true);
        isCameraChangeEnable = type != CustomizationCategory.General;
        if (type == CustomizationCategory.General)
            customizationController.ChangeCameraZoomAndPosition(CustomizationSettings.Instance.DefaultSettings);
        else
            OfferParts(type == CustomizationCategory.Body ? CharacterCustomizationCategory.Body : CharacterCustomizationCategory.Clothes);
    }

    void OfferParts(CharacterCustomizationCategory half) =>
        characterPartCategorySetView.UpdateData(characterCustomizationGenderDatas.Datas.Of(half)?.Datas ?? []);

    void ChangeGender(CharacterGender gender)
    {
        customizationController.ChangeCharacter(gender);
        characterCustomizationGenderDatas = Options.GenderDatas.Of(gender)!;
        characterPartCategorySetView.UpdateData(FirstParts);
    }

    void ChangePart(CharacterBodyPart part, string skinName)
    {
        var cameras = CustomizationSettings.Instance;
        if (isCameraChangeEnable)
            customizationController.ChangeCameraZoomAndPosition(cameras.CameraSetings.GetValueOrDefault(part.Category(), cameras.DefaultSettings));
        customizationController.SetSkinPart(part, skinName);
    }
}
