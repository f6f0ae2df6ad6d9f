/*
 * Puts a figure with a TestAnimation on the stage and lets the user dress it and choose its
 * animation. Build creates the interface and hands the tester and the dropdown to the scene
 * component; OnStarted then fills the choices from the outfits and the skeleton's animations.
 * Choices reach the tester through Dress and Play, and OnFrame drives it.
 */
using System.Numerics;
using Engine;
using Modules.Story;
using Quenlith;
using Quenlith.Kit;

namespace Desktop.Gallery;

/// <summary>The animation tester on the heroine: any outfit, and any animation from a list or by its typed name.</summary>
sealed class AnimationTesterScene : Component
{
    public TestAnimation tester = null!;
    public CustomDropdown dropdown = null!;

    [GallerySubject("Animation tester", "Interface/iconPlay")]
    internal static void Build()
    {
        var canvas = GalleryKit.AddCanvas(GalleryKit.AddCamera(), "UI");
        var scene = canvas.Add<AnimationTesterScene>();
        // The tester must be assigned before the buttons are made, since their handlers bind to it
        // at once.
        scene.tester = AddFigure();
        scene.dropdown = GalleryKit.AddDropDown<CustomDropdown>(canvas, 1020).At(0, 720);
        scene.dropdown.canSortDropdown = true;
        scene.dropdown.inputField = GalleryKit.AddInputField(canvas, "Type an animation's name", 972).At(0, 860);
        GalleryKit.AddButton(canvas, ButtonColor.Green, "Play").At(-150, -860).Clicked += scene.tester.PlayAnimation;
        GalleryKit.AddButton(canvas, ButtonColor.Cream, "Stop").At(150, -860).Clicked += scene.tester.StopAnimation;
    }

    protected override void OnStarted()
    {
        var values = tester.Get<Engine.Animation.SkeletonRenderer>().Values;
        values.SetSkinColors(Cast.Mara.Skin);
        values.SetHairColors(Cast.Mara.Hair);

        var outfits = Choices.Add(this, -720);
        outfits.Chosen += Dress;
        outfits.Offer(tester.skins.Select(skin => skin.name));

        var names = tester.skeletonAnimation!.Skeleton.Data.Animations.Select(animation => animation.Name).ToList();
        dropdown.AddSortedOptions(names);
        dropdown.InitializeValue(names.IndexOf(CharacterPoses.Default));
        // The handler is attached after the initial value is set, so the first animation starts
        // through the direct call of Play.
        dropdown.OnValueChanged += Play;
        Play(dropdown.Value);
    }

    protected override void OnFrame(float deltaTime) => tester.CustomUpdate();

    static TestAnimation AddFigure()
    {
        var figure = new SceneObject("Mara");
        figure.Transform.LocalPosition = new Vector3(0, -610, 0);
        figure.Transform.LocalScale = new Vector3(0.66f);
        // What AddTo returns is disabled, which leaves the animation to the TestAnimation on the
        // same object.
        CharacterFigure.AddTo(figure, CharacterGender.Female).Enabled = false;
        // An outfit's parts are the body skins followed by its own: "a b" and "c" give a, b and c.
        return figure.Add<TestAnimation>(tester => tester.skins = [.. Cast.Mara.Outfits.Select(outfit =>
            new TestAnimation.SkinData { name = outfit.Key, parts = [.. $"{Cast.Mara.BodySkins} {outfit.Value}".Split(' ')] })]);
    }

    void Dress(string outfit)
    {
        tester.skin = tester.skins.Find(skin => skin.name == outfit);
        tester.SetCurrentSkin();
    }

    void Play(int index)
    {
        // The list is replaced, so it holds one looping animation, which the Play button starts
        // again.
        tester.animations = [new TestAnimation.AnimationData { name = dropdown.Options[index], isLoop = true }];
        tester.PlayAnimation();
    }
}
