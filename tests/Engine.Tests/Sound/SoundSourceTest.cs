using Engine.Sound;

namespace Engine.Tests.Sound;

/// <summary>Positions run on where nothing is heard.</summary>
public class SoundSourceTest : GameTest
{
    readonly SoundSource source;

    public SoundSourceTest()
    {
        Scenes.Register("Main", () => { });
        GameLoop.Start("Main");
        source = new SceneObject("Speaker").Add<SoundSource>();
        source.clip = Seconds(2);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(100)]
    public void WithoutADeviceFramesMoveThePositionInRealTime(float scale)
    {
        Time.Scale = scale;
        source.Play();
        Step(60);
        Assert.Equal(1, source.Position, 0.001f);

        Step(61);
        Assert.False(source.IsPlaying);
        Assert.Equal(0, source.Position);

        source.loop = true;
        source.Play();
        Step(150);
        Assert.Equal(0.5f, source.Position, 0.001f);

        source.Pause();
        Step(30);
        Assert.False(source.IsPlaying);
        source.Resume();
        Step(30);
        Assert.Equal(1, source.Position, 0.001f);
    }

    [Fact]
    public void AChosenPositionHoldsForTheNextStartOnly()
    {
        source.Position = 1.5f;
        Step(10);
        source.clip = Seconds(4);
        source.Play();
        Assert.Equal(1.5f, source.Position);

        source.Play();
        Assert.Equal(0, source.Position);

        source.Position = 3;
        Assert.Equal(3, source.Position);
        source.clip = Seconds(2);
        source.Play();
        Assert.Equal(1, source.Position);

        source.Position = 0.5f;
        Step(1);
        source.Play();
        Assert.Equal(0, source.Position);
    }

    [Fact]
    public void ADelayPassesBeforeTheFirstSound()
    {
        source.Play(delay: 0.5f);
        Step(29);
        Assert.Equal(0, source.Position);
        Assert.True(source.IsPlaying);
        Step(31);
        Assert.Equal(0.5f, source.Position, 0.02f);
    }

    [Fact]
    public void AnInactiveSourceIsSilent()
    {
        source.Play();
        source.Owner.SetActive(false);
        Assert.False(source.IsPlaying);
        source.Play();
        Assert.False(source.IsPlaying);

        source.autoPlay = true;
        source.Owner.SetActive(true);
        Assert.True(source.IsPlaying);
        source.clip = null;
        source.Play();
        Assert.False(source.IsPlaying);
    }

    static SoundClip Seconds(int length) => new(new short[2 * length * Mixer.SampleRate]);
}
