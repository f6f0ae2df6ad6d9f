/*
 * Drives the CustomizationController with the real options, first alone and then through its
 * popup. Prepare opens the content, registers the game, builds the options and declares three
 * characters, but a test has to call ChangeCharacter or OpenPopup before it reads Character. PutOn
 * dresses through the controller, so the matching rules apply to each garment, and the tests read
 * the result from the character. Camera requests are collected in a list from before the
 * controller is initialised.
 */
using Engine;
using Engine.Interface;
using Engine.Platform;
using Modules.Scheduling;
using Modules.Story;
using Quenlith.Customization;
using static Modules.Story.CharacterBodyPart;

namespace Quenlith.Tests.People;

/// <summary>The customization screen with the real figures, options and matching rules.</summary>
public class CustomizationTest : GameTest
{
    readonly CustomizationController controller = new();
    readonly List<StateCameraData> cameraRequests = [];
    CharacterCustomizationData options = null!;
    /// <summary>
    /// Only OpenPopup sets this, so Tabs and PartPage can be read only after that call.
    /// </summary>
    CustomizationPopup popup = null!;

    BaseCharacter Character => controller.Character!;

    CustomizationCategorySetView Tabs => popup.customizationCategorySetView;

    CharacterPartCategorySetView PartPage => Tabs.characterPartCategorySetView;

    string Animation => Character.CharacterSkeletonAnimation.AnimationName;

    protected override void Prepare()
    {
        PackedContent.Open(Application.ContentFolder);
        Game.Register();
        new SceneObject("scheduler").Add<Scheduler>();
        StoryTemplates.AddFactories(new SceneObject("stage"));
        options = CustomizationOptions.Build();
        // Subscribed before Initialize so that a request made while the controller starts would be
        // recorded as well.
        controller.OnNeedChangeCamera += cameraRequests.Add;
        controller.Initialize(options, new SceneData { Characters = { Declare(Cast.Marco), Declare(Cast.Mara), Declare(Cast.Zadie) } });
    }

    /// <summary>
    /// The garments are put on from left to right, and a later one pushes out what does not match
    /// it. In the third row the jeans end the gown, and the rules supply Blouse/cream so that the
    /// top is not left bare.
    /// </summary>
    [Theory]
    [InlineData("Dress/sundress", "Shoes/tan Dress/sundress")]
    [InlineData("Dress/sundress Sneakers/white Coat/trench", "Dress/sundress Sneakers/white Coat/trench")]
    [InlineData("Dress/sundress Hat/beret Dress/goldGown Shoes/gold Pants/jeans", "Blouse/cream Pants/jeans Shoes/gold")]
    [InlineData("Dress/sundress Shirt/denim", "Shirt/denim Skirt/teal Shoes/tan")]
    [InlineData("Blazers/ivory Coat/trench", "Blouse/cream Skirt/teal Shoes/tan Coat/trench")]
    public void GarmentsThatDoNotMatchAreNeverWornTogether(string putOn, string expected)
    {
        controller.ChangeCharacter(CharacterGender.Female);
        PutOn(putOn);

        // The range relies on the order of the enum: it takes in TopDress and stops before
        // Jewelry. Both sides are sorted, as only the set of garments matters.
        var garments = Character.GetValidateSkinParts().Where(part => part.bodyPart is >= TopDress and < Jewelry);
        Assert.Equal(expected.Split(' ').Order(), garments.Select(part => part.characterSkinPart).Order());
    }

    [Fact]
    public void AHiddenCategoryComesBackWithTheNextGarmentWhoseRulesDoNotHideIt()
    {
        // Adds a rule to the freshly built options by which a top hides the hair.
        var rules = options.GenderDatas[0].clothMatchingData.CategoryClothMatchingDatas.Of(CharacterPartCategory.Top)!;
        rules.CharacterPartMatchData.Add(new() { dataEnumType = CharacterPartCategory.Hair, clothMatchingType = ClothMatchingType.MatchWithHide });
        controller.ChangeCharacter(CharacterGender.Female);

        // The coat and the beret follow the shirt without bringing the hair back, whereas the
        // shoes put on next do.
        PutOn("Shirt/denim Coat/trench Hat/beret");
        Assert.False(Character.IsWearing(Hairstyles));

        PutOn("Shoes/gold");
        Assert.True(Character.IsWearing(Hairstyles));

        PutOn("Blouse/cream");
        // Here the hair is checked after a direct call and not after a further garment.
        controller.SetHiddenBodyPart();
        Assert.True(Character.IsWearing(Hairstyles));
    }

    [Fact]
    public void ReactionsWaitForTheCooldownThatAGenderChangeStarts()
    {
        controller.ChangeCharacter(CharacterGender.Female);
        // At 1.9 seconds the tap must still be ignored, and the 0.2 added below make 2.1, by which
        // time reactions are allowed again.
        controller.UpdateController(1.9f);
        controller.PlayCharacterTapReaction();
        Assert.StartsWith("Idle/", Animation);

        controller.UpdateController(0.2f);
        PutOn("Shoes/gold");
        // Putting on the shoes has played a reaction and started the cooldown anew, so this tap
        // must not replace it.
        controller.PlayCharacterTapReaction();
        Assert.Equal("Wardrobe/Shoes", Animation);

        controller.UpdateController(2.1f);
        controller.PlayCharacterTapReaction();
        Assert.StartsWith("Tap/", Animation);
    }

    [Fact]
    public void OpeningThePagesMovesTheCameraAndChangesNothingOfTheLook()
    {
        OpenPopup();
        var look = Worn();
        Assert.Equal("Mara", Character.CharacterData!.characterId);
        // Opening the popup chooses a character but leaves the camera alone, so the requests
        // compared below come from the tabs only.
        Assert.Empty(cameraRequests);

        // Tab 0 comes last to test the way back, which hides the part page and asks for the
        // default camera.
        foreach (var tab in (int[])[1, 2, 0])
        {
            Tabs.Elements[tab].SetActive(true);
            Assert.Equal(tab != 0, PartPage.Owner.IsActiveSelf);
            Assert.Same(Tabs.Elements[tab], Assert.Single(Tabs.Elements, each => each.IsActive));
        }

        var cameras = CustomizationSettings.Instance;
        Assert.Equal([cameras.CameraSetings[CharacterPartCategory.Head], cameras.CameraSetings[CharacterPartCategory.Hair], cameras.DefaultSettings],
            cameraRequests);
        Assert.Equal(look, Worn());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void EveryPartOfAGenderCanBeChosenAndItsArrowsKnowTheEnds(int gender)
    {
        OpenPopup();
        Tabs.generalCategorySetView.genderSelectorSetButton.Elements[gender].SetSelected(true);
        Tabs.Elements[2].SetActive(true);

        foreach (var part in PartPage.Elements)
        {
            part.SetSelected(true);
            // The arrows follow the place of the worn skin among the choices. With three of them,
            // place 0 allows only the right arrow, place 1 both and place 2 only the left.
            var position = part.Data.Datas.IndexOf(Character.SkinParts[part.Type]);
            Assert.Same(part, Assert.Single(PartPage.Elements, each => each.IsSelected));
            Assert.Equal(position > 0, PartPage.leftButton.IsInteractable);
            Assert.Equal(position < part.Data.Datas.Count - 1, PartPage.rightButton.IsInteractable);
        }

        Assert.Equal(options.GenderDatas[gender].dataEnumType, Character.CharacterData!.gender);
        // A skin that could not be found would have left a warning here.
        Assert.DoesNotContain(log.Entries, entry => entry.Level >= LogLevel.Warning);
    }

    [Fact]
    public void ADropdownSortsFiltersAndKeepsQuietAboutItsInitialValue()
    {
        var dropdown = new SceneObject("dropdown").Add<RectTransform>().Add<CustomDropdown>();
        var changes = new List<int>();
        dropdown.canSortDropdown = true;
        dropdown.OnValueChanged += changes.Add;
        dropdown.AddSortedOptions(["Wool", "Silk", "Satin"]);

        // Sorted, the options are Satin, Silk and Wool. Setting the initial value 2 must raise no
        // event, so changes holds only the 1 that follows.
        dropdown.InitializeValue(2);
        dropdown.Value = 1;
        Assert.Equal([1], changes);

        dropdown.Filter("S");
        Assert.Equal(["Satin", "Silk"], dropdown.Options);
        // An empty filter brings back the options that "S" had taken out, still in order.
        dropdown.Filter("");
        Assert.Equal(["Satin", "Silk", "Wool"], dropdown.Options);
    }

    static SceneCharacterData Declare(Person person) => new() { Name = person.Name, gender = person.Gender };

    void OpenPopup()
    {
        popup = CustomizationPopupScene.AddPopup();
        popup.Initialize(controller, default);
    }

    void PutOn(string skins)
    {
        // The body part is looked up from the skin's name. One call per skin lets the rules settle
        // before the next garment comes.
        foreach (var skin in skins.Split(' '))
            controller.SetSkinPart(CharacterSkinPart.Named(skin).bodyPart, skin);
    }

    string Worn() => string.Join(' ', Character.GetValidateSkinParts().Select(part => part.characterSkinPart));
}
