/*
 * Dresses the figures of the packed content and checks both what they wear and what is drawn.
 * Create makes a figure from a look, Worn lists the skin parts that count as worn, and Shown reads
 * the skin that a slot of the skeleton displays. The two can differ, since a garment may be worn
 * and yet covered by another. Prepare opens the content first, because skeletons and skins are
 * loaded from it.
 */
using Engine;
using Engine.Animation;
using Engine.Drawing;
using Engine.Platform;
using Modules.Scheduling;
using Modules.Story;

namespace Quenlith.Tests.People;

/// <summary>Dresses the packed figures.</summary>
public class CharacterTest : GameTest
{
    protected override void Prepare()
    {
        PackedContent.Open(Application.ContentFolder);
        new SceneObject("scheduler").Add<Scheduler>();
    }

    [Fact]
    public void TheCastWearsOnlyWhatIsDrawnAndEveryPoseExists()
    {
        // A skin that the figure lacks is dropped from the validated parts, so equal counts mean
        // that each part of the look is there.
        foreach (var person in Cast.All)
            foreach (var look in person.Outfits.Keys.Select(person.Look))
                Assert.Equal(look.SkinParts.Count, Create(look).GetValidateSkinParts().Count);

        foreach (var gender in Enum.GetValues<CharacterGender>())
        {
            var data = Resources.Load<SkeletonData>(CharacterFigure.SkeletonPath(gender))!;
            // For each mood this gives a silent and a talking idle pose per gesture and one walk,
            // so three gestures would make seven poses.
            var poses = CharacterPoses.Moods.SelectMany(mood => CharacterPoses.Gestures
                .SelectMany(gesture => (string[])[CharacterPoses.Idle(mood, gesture), CharacterPoses.Idle(mood, gesture, talks: true)])
                .Append(CharacterPoses.Walk(mood)));
            Assert.DoesNotContain(poses, pose => data.FindAnimation(pose) is null);
        }

        Assert.Empty(log.Entries);
    }

    [Theory]
    [InlineData("Mara")]
    [InlineData("Marco")]
    public void EveryAnimationShowsEyesBrowsMouthAndBothHands(string name)
    {
        var figure = Create(Cast.All.First(person => person.Name == name).Look()).CharacterSkeletonAnimation;
        var skeleton = figure.Skeleton;
        // Samples each animation every 0.05 seconds from 0 up to, but not including, its duration.
        foreach (var animation in skeleton.Data.Animations)
            for (var time = 0f; time < animation.Duration; time += 0.05f)
            {
                // The animation is added to whatever the pose holds, so without the rest an
                // attachment from the sample before could hide a gap in this one.
                skeleton.pose.Rest();
                animation.AddTo(skeleton.pose, time, 1);
                foreach (var slot in (string[])["eyes", "brows", "mouth", "far.hand", "near.hand"])
                    if (skeleton.AttachmentsOf(skeleton.Data.FindSlot(slot)).IsEmpty)
                        Assert.Fail($"{animation.Name} has no {slot} at {time}.");
            }
    }

    [Fact]
    public void AMissingSkinIsLoggedOnceAndLeavesNobodyUndressedOrBald()
    {
        var look = Cast.Mara.Wearing("Dress/gone Hairstyles/gone Hat/beret");
        // The first figure serves only to log the two missing skins. The second lacks the same two
        // and must add no entry, so two remain and not four.
        Create(look);
        var mara = Create(look);

        Assert.Equal(["Skin not found Dress/gone", "Skin not found Hairstyles/gone"], log.Entries.Select(entry => entry.Text));
        Assert.Equal("Hat/beret", Shown(mara, "hat"));
        // Slots that would be left bare by the missing skins show the "Plain" drawing instead,
        // which does not count as worn.
        Assert.All((string[])["top", "bottom", "hairFront", "nearShoe"], slot => Assert.Equal("Plain", Shown(mara, slot)));
        Assert.Equal("Face/mara BodyForm/average Hat/beret", Worn(mara));
    }

    /// <summary>
    /// Only a jacket that is drawn may hide the sleeves beneath it, otherwise the arms would have
    /// none at all.
    /// </summary>
    [Theory]
    [InlineData("Blazers/gone")]
    [InlineData("Coat/pea")]
    public void AJacketThatTheFigureLacksLeavesTheSleevesOn(string jacket) =>
        Assert.Equal("Blouse/cream", Shown(Create(Cast.Mara.Wearing($"Blouse/cream {jacket}")), "nearSleeve"));

    [Fact]
    public void AJacketHidesTheSleevesBeneathUntilItIsTakenOff()
    {
        var mara = Create(Cast.Mara.Wearing("TShirt/breton Blazers/ivory"));
        Assert.Null(Shown(mara, "nearSleeve"));

        // The result tells whether something was taken off, so the second call, which finds no
        // jacket, returns false.
        Assert.True(mara.RemoveBodyPart(CharacterBodyPart.Blazers));
        Assert.False(mara.RemoveBodyPart(CharacterBodyPart.Blazers));
        Assert.Equal("TShirt/breton", Shown(mara, "nearSleeve"));
        Assert.Null(Shown(mara, "midriff"));
    }

    [Fact]
    public void ADressCoversWhatIsBeneathItAndUncoversItAgain()
    {
        var mara = Create(Cast.Mara.Wearing("Blouse/cream Pants/jeans"));

        // The blouse and the jeans stay on beneath the dress and are only hidden, which is why
        // they show again later without being set anew.
        mara.SetSkinPart(CharacterBodyPart.Dress, "Dress/blackDress");
        Assert.Equal(("Dress/blackDress", null, null), (Shown(mara, "top"), Shown(mara, "nearSleeve"), Shown(mara, "nearTrouser")));

        mara.RemoveBodyPart(CharacterBodyPart.Dress);
        Assert.Equal(("Blouse/cream", "Pants/jeans"), (Shown(mara, "nearSleeve"), Shown(mara, "nearTrouser")));
    }

    [Fact]
    public void AStripKeepsTheHairAndTheNextLookKeepsNothing()
    {
        var man = Create(Cast.Finn.Look("winter"));

        man.RemoveCategoryParts(CharacterCustomizationCategory.Clothes);
        Assert.Equal("Face/finn BodyForm/broad Hairstyles/tousled Beards/full", Worn(man));
        // Called without a skin name, SetSkinPart finds one itself.
        man.SetSkinPart(CharacterBodyPart.Hat);
        Assert.Equal("Hat/cap", Shown(man, "hat"));

        // The new look replaces the old one entirely: the hat just put on and the beard both go.
        man.Dress(Cast.Marco.Wearing("Hairstyles/quiff"));
        Assert.Equal("Face/marco BodyForm/average Hairstyles/quiff", Worn(man));
        Assert.Equal((Color)Cast.Marco.Hair.colorData.middleColor, man.Renderer.Values.GetColor("_HairMiddleColor"));
    }

    [Fact]
    public void ACharacterAnimatesOnlyWhileACameraSeesIt()
    {
        var camera = new SceneObject("camera").Add<Camera>();
        var animator = Create(Cast.Mara.Look()).CharacterSkeletonAnimation;

        // The second true proves that an animator which was switched off wakes up again when the
        // camera returns.
        foreach (var isSeen in (bool[])[true, false, true])
        {
            camera.Enabled = isSeen;
            Step(3);
            Assert.Equal(isSeen, animator.Enabled);
        }
    }

    /// <summary>
    /// The figure is added before the character, which is dressed on its skeleton.
    /// </summary>
    static BaseCharacter Create(CharacterData look)
    {
        var owner = new SceneObject(look.characterId);
        CharacterFigure.AddTo(owner, look.gender);
        var character = owner.Add<BaseCharacter>();
        character.Dress(look);
        return character;
    }

    static string Worn(BaseCharacter character) => string.Join(' ', character.GetValidateSkinParts().Select(part => part.characterSkinPart));

    /// <summary>The skin whose drawing a slot shows, or null. Sprites are named "People/FIGURE/SKIN/NUMBER".</summary>
    static string? Shown(BaseCharacter character, string slotName)
    {
        // A slot counts as showing a skin only if the skeleton lists it as visible and its first
        // attachment has a sprite. The first two parts of the sprite's name and the last are cut
        // off, so "People/FIGURE/Dress/blackDress/NUMBER" gives "Dress/blackDress" and
        // "People/FIGURE/Plain/NUMBER" gives "Plain".
        var skeleton = character.CharacterSkeletonAnimation.Skeleton;
        var slot = skeleton.Data.FindSlot(slotName);
        var isVisible = skeleton.VisibleSlots(new int[skeleton.pose.attachments.Length]).Contains(slot);
        return isVisible && skeleton.AttachmentsOf(slot) is [{ Sprite: { } sprite }, ..] ? string.Join('/', sprite.Name.Split('/')[2..^1]) : null;
    }
}
