/*
 * Checks the stage objects that a running StoryPreview builds for one scene. The constructor
 * starts the preview and lets two seconds pass, so each test finds the sign, the effect and the
 * blur already in place. The tests then act on these objects directly and read the result from
 * their renderers, particles and camera.
 */
using Engine;
using Engine.Text;
using Modules.Story;
using Quenlith.Story;

namespace Quenlith.Tests.Stories;

/// <summary>The sign, the particle effect and the background blur of the sample reel's scene "things".</summary>
public sealed class StageObjectsTest : GameTest
{
    readonly StoryPreview preview;

    public StageObjectsTest()
    {
        StoryPreview.Start("reel", "things");
        preview = Scenes.FindFirst<StoryPreview>()!;
        Pass(2);
    }

    [Fact]
    public void ASignFollowsTheLanguageWhileShownAndIgnoresAnInvalidAlignment()
    {
        var sign = Assert.Single(preview.GameplayAreaController.TextObjects);
        StoryLocalizationManager.SwitchLanguage(Language.German);
        Assert.Equal("Dinge, die sich bewegen", sign.Controller.Text);

        // An inactive sign misses the switch back to English, so it must still show the German
        // text.
        sign.Owner.SetActive(false);
        StoryLocalizationManager.SwitchLanguage(Language.English);
        Assert.Equal("Dinge, die sich bewegen", sign.Controller.Text);

        foreach (var alignment in (int[])[257, 0, 256, 259, 16385])
            sign.Controller.TextAlignment = alignment;
        Assert.Equal(TextAlignment.Top | TextAlignment.Left, sign.TextRenderer.Alignment);
    }

    [Fact]
    public void AnEffectFromThePoolStartsAnewWithoutItsOldParticles()
    {
        var effect = Assert.Single(preview.GameplayAreaController.ParticleSystemObjects);
        Assert.NotEqual(0, effect.particleSystem.LiveCount);

        effect.ReturnToFactory();
        // Getting the same instance back proves that it came from the pool; only then do the
        // counts say anything about reuse.
        Assert.Same(effect, ParticleSystemObject.Create(preview.Transform, effect.SceneData));
        Assert.Equal(0, effect.particleSystem.LiveCount);
        Pass(1);
        Assert.NotEqual(0, effect.particleSystem.LiveCount);
    }

    [Fact]
    public void TheBlurChangesOnlyWithACameraMoveAndIsSwitchedOffAtZero()
    {
        var cameras = preview.cameras;
        // Asks for no blur, but the first move leaves the blur at 8 with both effects. Once the
        // field of view changes too, the same zero removes them.
        var sharp = new StateCameraData(preview.player.StateSequence["things"].camera) { depthOfField = 0, time = 1 };
        cameras.MovePerspectiveCamera(sharp);
        Pass(2);
        Assert.Equal(8, cameras.DepthOfField);
        Assert.Equal(2, cameras.BackgroundCamera.effects.Count());

        sharp.fieldOfView = 40;
        cameras.MovePerspectiveCamera(sharp);
        Pass(2);
        Assert.Empty(cameras.BackgroundCamera.effects);
        Assert.Equal(40, cameras.BackgroundCamera.fieldOfView);
    }
}
