using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Modules.Story;
using Quenlith.Kit;

namespace Quenlith.Customization;

/// <summary>Tabs at the top and a panel at the bottom, with the character in plain view between them.</summary>
public static class CustomizationPopupScene
{
    const float PanelHeight = 440;

    /// <summary>The panel goes on below the screen's edge, so that it has no lower corners and can overshoot as it slides in.</summary>
    const float PanelOverhang = 200;

    const float ButtonSpacing = 8;
    const float SwatchDistance = 126;

    /// <summary>Builds the popup into the scene that is being built.</summary>
    public static CustomizationPopup AddPopup()
    {
        var popup = Roots.Add<CustomizationPopup>(nameof(CustomizationPopup));
        popup.isSupportOverlay = false;
        popup.isNeedMuteSounds = false;
        popup.openSfxPath = Sounds.Open;
        popup.closeButtonSfxPath = Sounds.Close;
        popup.tapCharacterButton = popup.AddArea("character", Color.Clear).Stretched().CatchingTouches().Add<Button>();
        popup.tapCharacterButton.Style = null;
        popup.deactivateOnHideObjects = [popup.tapCharacterButton.Owner];

        var top = popup.AddGroup("top").Anchored(Anchor.Top).At(0, -100).Sliding(popup, 0, 240);
        popup.closeButton = top.AddRoundButton(ButtonColor.Green, "iconTick").At(452, 0);
        popup.customizationCategorySetView = AddTopTabs(top, AddPanel(popup));
        return popup;
    }

    [SceneBuilder(ScenesNames.UiPopups.CustomizationPopupScene)]
    internal static void Build() => AddPopup();

    static RectTransform AddPanel(CustomizationPopup popup)
    {
        var panel = popup.AddGroup("bottom").Anchored(Anchor.Bottom).At(0, PanelHeight / 2).Sliding(popup, 0, -PanelHeight - 60);
        panel.AddRaised("Interface/panel", Screen.Width + 120, PanelHeight + PanelOverhang).At(0, -PanelOverhang / 2).CatchingTouches();
        return panel;
    }

    static CustomizationCategorySetView AddTopTabs(Component top, Component panel)
    {
        var bar = AddRow(top, "tabs").At(-72, 0).Add<CustomizationCategorySetView>();
        bar.contentTransform = bar.Transform;
        bar.elementTemplate = Resources.Load<CustomizationCategoryView>(CustomizationElements.TopTabPath)!;
        bar.visualElementsSettings = CustomizationElements.TopTabs();
        bar.generalCategorySetView = AddGeneralPage(panel);
        bar.characterPartCategorySetView = AddPartPage(panel);
        return bar;
    }

    static GeneralCategorySetView AddGeneralPage(Component panel)
    {
        var page = panel.AddGroup("general").Add<GeneralCategorySetView>();
        page.contentTransform = AddRow(page, "tabs").At(0, 128).Transform;
        page.elementTemplate = Resources.Load<GeneralCategoryView>(CustomizationElements.GeneralTabPath)!;
        page.visualElementsSettings = CustomizationElements.GeneralTabs();
        page.characterSkinColorController = AddSwatches(page);

        var genders = AddRow(page, "genders").At(0, -72).Add<GenderSelectorSetButton>();
        genders.contentTransform = genders.Transform;
        genders.elementTemplate = Resources.Load<GenderSelectorButton>(CustomizationElements.GenderButtonPath)!;
        genders.visualElementsSettings = CustomizationElements.Genders();
        page.genderSelectorSetButton = genders;
        return page;
    }

    static CharacterSkinColorSelectorSetView AddSwatches(Component page)
    {
        var group = page.AddGroup("colors").At(0, -72);
        group.Owner.SetActive(false);
        var view = group.Add<CharacterSkinColorSelectorSetView>();
        view.hairSwatches = AddSwatchRow(view, "hairSwatch", 64, [.. HairTones.All.Select(tone => (tone.name!, tone.colorData.middleColor))]);
        view.skinSwatches = AddSwatchRow(view, "skinSwatch", -64, [.. SkinTones.All.Select(tone => (tone.name!, tone.headSkinData.color))]);
        view.hairMark = view.AddPicture("Customization/swatchMark").Transform;
        view.skinMark = view.AddPicture("Customization/swatchMark").Transform;
        return view;
    }

    static List<Button> AddSwatchRow(Component parent, string picture, float y, List<(string Name, Color32 Color)> tones) =>
    [
        .. tones.Select((tone, index) =>
        {
            var swatch = parent.AddPicture($"Customization/{picture}").At((index - (tones.Count - 1) / 2f) * SwatchDistance, y);
            swatch.Owner.Name = tone.Name;
            swatch.Color = tone.Color;
            return swatch.CatchingTouches().Add<Button>();
        }),
    ];

    static CharacterPartCategorySetView AddPartPage(Component panel)
    {
        var page = panel.AddGroup("parts").Add<CharacterPartCategorySetView>();
        page.scrollView = AddPartScroller(page);
        page.contentTransform = page.scrollView.content!.Transform;
        page.elementTemplate = Resources.Load<CharacterPartCategoryView>(CustomizationElements.PartButtonPath)!;
        page.visualElementsSettings = CustomizationElements.Parts();

        var stepper = page.AddGroup("stepper").At(0, -122);
        page.counterLabel = stepper.AddFrame("Interface/well", 300, 104).AddText("", TextSize.Large).Stretched();
        page.leftButton = stepper.AddRoundButton(ButtonColor.Raspberry, "arrowLeft").At(-245, 0);
        page.rightButton = stepper.AddRoundButton(ButtonColor.Raspberry, "arrowRight").At(245, 0);
        return page;
    }

    static ScrollView AddPartScroller(Component page)
    {
        var view = page.AddGroup("view").Sized(Screen.Width, 230).At(0, 74).Add<ScrollView>();
        view.isHorizontal = true;
        view.isVertical = false;
        var row = AddRow(view, "content").Anchored(Anchor.Left).Pivoted(Anchor.Left);
        row.Padding = new Border(32, 0, 32, 0);
        view.content = row.Rect();
        return view;
    }

    static Row AddRow(Component parent, string name)
    {
        var row = parent.AddGroup(name).Add<Row>();
        row.Spacing = ButtonSpacing;
        row.Alignment = new Vector2(0.5f);
        row.FitsWidth = true;
        row.FitsHeight = true;
        return row;
    }
}
