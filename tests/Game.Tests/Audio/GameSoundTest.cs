using Engine;
using Engine.Sound;

namespace Quenlith.Tests.Audio;

/// <summary>The game's own music and sounds, as a device would hear them.</summary>
public class GameSoundTest : StartedGameTest
{
    [Fact]
    public void MusicAndSoundsAreHeardAndTheSwitchesHoldAtTheNextStart()
    {
        Pass(StartTime);
        AudioManager.Instance.StopMusic();
        Assert.Equal(0, Loudness());

        AudioManager.Instance.PlayMusic("MainMenuTheme");
        Assert.InRange(Loudness(), 0.01, 0.5);

        // The story that begins in the sewing room has the same piece, which plays on.
        AudioManager.Instance.PlayStoryMusic("sewingRoom");
        Assert.NotEqual(AudioManager.Instance.musicSource1.IsPlaying, AudioManager.Instance.musicSource2.IsPlaying);

        AudioManager.Instance.MuteMusic = true;
        Assert.Equal(0, Loudness());

        AudioManager.Instance.PlayUiSfx("ButtonClik1");
        Assert.InRange(Loudness(), 0.001, 0.5);
        NotificationManager.Instance.IsEnableNotification = false;

        GameLoop.Quit();
        Restart();
        Pass(StartTime);

        Assert.True(AudioManager.Instance.MuteMusic);
        Assert.False(AudioManager.Instance.MuteSfx);
        Assert.False(NotificationManager.Instance.IsEnableNotification);
    }

    /// <summary>The mean of two seconds of sound, after what sounded before has faded.</summary>
    static double Loudness()
    {
        var (start, samples) = (new short[2 * Mixer.BlockLength], new short[2 * 2 * Mixer.SampleRate]);
        Mixer.Main.HasDevice = true;
        foreach (var name in new[] { "MainMenuTheme", "ButtonClik1" })
            Resources.Load<SoundClip>($"Sounds/{name}")!.Prepare();
        Mixer.Main.Render(start);
        Mixer.Main.Render(samples);
        return Math.Sqrt(samples.Average(sample => (double)sample * sample)) / short.MaxValue;
    }
}
