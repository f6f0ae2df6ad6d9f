using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Modules.Story;
using Quenlith.Kit;

namespace Quenlith.Story;

/// <summary>Builds the wardrobe: the star bar above the heroine, arrows on both her sides, and the button at her feet.</summary>
static class WardrobeLayout
{
    const string RowPath = "StoryWidgets/WardrobeRow";
    const string StarPath = "StoryWidgets/WardrobeStar";

    const float BarWidth = 600;
    const float ArrowDistance = 420;

    internal static T Add<T>(Component parent) where T : Wardrobe, new()
    {
        var wardrobe = parent.AddGroup("wardrobe").Stretched().Add<T>();
        wardrobe.isAnimatingIgnoreTimeScale = true;
        var starBar = wardrobe.AddGroup("starBar").At(0, 750).Popping(wardrobe);
        wardrobe.progressBar = AddBar(starBar);
        AddTag(starBar, "ui.wardrobe.glamour", -ArrowDistance, y: 0);
        wardrobe.wardrobeTransform = wardrobe.AddGroup("slots").Sized(Screen.Width, 0).At(0, 50).Stacked(spacing: 0).Fading(wardrobe);
        wardrobe.wardrobeSkinPartButtonsTemplate = Resources.Load<WardrobeSkinPartButtons>(RowPath)!;

        var button = wardrobe.AddGroup("choose").At(0, -695).Popping(wardrobe).AddButton(ButtonColor.Green, "ui.wardrobe.wear", 480);
        button.Add<TouchDelay>();
        wardrobe.chooseButton = button;
        wardrobe.getText = button.Owner.FindInChildren<Label>(withInactive: true)!.At(-50, 6);
        wardrobe.priceText = button.AddPicture("Interface/priceStar").At(160, 6).AddText("", TextSize.Body).Sized(100, 60).At(0, -4);
        wardrobe.Owner.SetActive(false);
        return wardrobe;
    }

    [ResourceBuilder(RowPath)]
    internal static SceneObject BuildRow()
    {
        var row = new SceneObject("slot").Add<RectTransform>().Sized(Screen.Width, 224).Add<WardrobeSkinPartButtons>();
        row.leftArrowButton = AddArrow(row, "arrowLeft", -ArrowDistance);
        row.rightArrowButton = AddArrow(row, "arrowRight", ArrowDistance);
        row.enableSprite = Sprite.Named("Interface/roundRaspberry");
        row.disableSprite = Sprite.Named("Interface/roundDisabled");
        row.caption = AddTag(row, "ui.wardrobe.outfit", -ArrowDistance).Get<LocalizedLabel>();
        row.counter = AddTag(row, "", ArrowDistance);
        return row.Owner;
    }

    [ResourceBuilder(StarPath)]
    internal static SceneObject BuildStar()
    {
        var star = new SceneObject("star").Add<RectTransform>().Add<WardrobeStar>();
        star.starOffImage = star.AddPicture("Story/starUnlit");
        star.starOnImage = star.AddPicture("Interface/star").Sized(144, 144);
        star.starOnImage.Transform.LocalScale = Vector3.Zero;
        star.showCurve = AnimationCurve.Smooth((0, 0), (0.65f, 1.3f), (1, 1));

        var sparkle = star.AddPicture("Particles/spark").At(30, 30);
        var twinkle = AnimationCurve.Smooth((0, 0), (0.2f, 1.2f), (0.7f, 0), (1.8f, 0));
        sparkle.Add<Animator>().machine = new StateMachine().State("twinkle", new AnimationClip("twinkle", loops: true)
            .Add("", "scale.x", twinkle).Add("", "scale.y", twinkle).Add("", "rotation", AnimationCurve.Linear(0, 0, 1.8f, 180)));
        star.particleObject = sparkle.Owner;
        star.particleObject.SetActive(false);
        return star.Owner;
    }

    static ProgressBar AddBar(Component parent)
    {
        var bar = parent.AddFrame("Story/starBar", BarWidth + 20, 56).Add<ProgressBar>();
        bar.targetImage = bar.AddPicture("Story/starBarFill");
        bar.targetImage.DrawMode = DrawMode.Filled;
        bar.starsTransfrom = bar.AddGroup("stars").Pivoted(Anchor.Left).Sized(BarWidth, 0).At(-BarWidth / 2, 4);
        bar.wardrobeStarTemplate = Resources.Load<WardrobeStar>(StarPath)!;
        return bar;
    }

    /// <summary>The row chooses the arrow's face, so a press only shrinks and darkens it.</summary>
    static Button AddArrow(Component row, string icon, float x)
    {
        var arrow = row.AddRoundButton(ButtonColor.Raspberry, icon).At(x, 36);
        arrow.Style = new ControlStyle();
        return arrow;
    }

    static Label AddTag(Component parent, string term, float x, float y = -44) =>
        parent.AddFrame("Interface/plate", 196, 60).At(x, y).AddWhiteText(term, TextSize.Small).Stretched();
}
