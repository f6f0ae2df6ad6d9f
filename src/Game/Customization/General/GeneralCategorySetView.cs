using Engine;
using Modules.Story;

namespace Quenlith.Customization;

/// <summary>The general page: the choice of gender, and of the colours of skin and hair.</summary>
public class GeneralCategorySetView
    : TabElementSetView<GeneralCategoryView, GeneralCategoryType, GeneralCategoryVisualElementsSettings, GeneralCategoryVisualElementSettings>
{
    public GenderSelectorSetButton genderSelectorSetButton = null!;
    public CharacterSkinColorSelectorSetView characterSkinColorController = null!;

    public event Action<CharacterGender>? OnGenderSelected;

    /// <param name="transferObject">The <see cref="CharacterCustomizationData"/>.</param>
    public override void Initialize(object? transferObject)
    {
        ArgumentNullException.ThrowIfNull(transferObject);
        genderSelectorSetButton.OnElementSelected += gender => OnGenderSelected?.Invoke(gender);
        genderSelectorSetButton.Initialize(((CharacterCustomizationData)transferObject).GenderDatas, null);
    }

    /// <summary>Builds the tabs and chooses the first gender.</summary>
    public override void Show(object? transferObject)
    {
        base.Show(transferObject);
        genderSelectorSetButton.Show();
    }

    protected override SceneObject? ContentOf(GeneralCategoryType type) => type switch
    {
        GeneralCategoryType.Gender => genderSelectorSetButton.Owner,
        GeneralCategoryType.SkinTone => characterSkinColorController.Owner,
        _ => null,
    };
}
