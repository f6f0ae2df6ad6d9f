using Engine;
using Engine.Sound;
using Engine.Tweens;
using Modules.Logging;
using Modules.Saving;
using Quenlith.Asset;

namespace Quenlith;

/// <summary>
/// The game's music and sounds by their names. It keeps the player's two switches, and lowers the music as long as anybody
/// asks for that.
/// </summary>
public class AudioManager : BaseAudioManager, IInitializable, IUpdatable
{
    static readonly Static<AudioManager?> instance = new(() => null);

    /// <summary>All that want the music low now.</summary>
    static readonly Static<List<object>> musicMutedObjects = new(() => []);

    public static AudioManager Instance => InstanceIfExist!;

    /// <summary>The manager, or none before it is made and once it is gone.</summary>
    public static AudioManager? InstanceIfExist => instance.Value.IsAlive() ? instance.Value : null;

    public override bool MuteMusic
    {
        set
        {
            base.MuteMusic = value;
            CustomPlayerPrefs.SetBool(GamePreferences.MusicStatus, !value, true);
        }
    }

    public override bool MuteSfx
    {
        set
        {
            base.MuteSfx = value;
            CustomPlayerPrefs.SetBool(GamePreferences.SoundStatus, !value, true);
        }
    }

    /// <summary>Plays a sound of the interface. Buttons and popups may have none.</summary>
    public static void PlayIfNamed(string? sfxPath)
    {
        if (!string.IsNullOrEmpty(sfxPath))
            InstanceIfExist?.PlayUiSfx(sfxPath, false);
    }

    public void Initialize()
    {
        FillMixerStuff();
        if (Transform.Parent is null)
            Owner.MakePersistent();
    }

    public void CustomUpdate(float deltaTime)
    {
        if (IsNextTrackDue)
            ChangePlaylistTrack();
    }

    /// <summary>
    /// A sender's first call asks for the volume, its second one takes that back. Only the first of all senders and the last
    /// to leave move the music.
    /// </summary>
    public void ChangeMusicVolume(object sender, float volume, float time)
    {
        var senders = musicMutedObjects.Value;
        var isLeaving = senders.Remove(sender);
        if (!isLeaving)
            senders.Add(sender);
        if (senders.Count == (isLeaving ? 0 : 1))
            ChangeMusicVolume(volume, time);
    }

    /// <summary>Takes the volume of sounds to another value; here the last sender decides.</summary>
    public void ChangeSfxVolume(object sender, float volume, float time) =>
        Tween.To(() => SfxVolume, value => SfxVolume = value, volume, time).Unscaled();

    public void ChangeMasterVolume(float volume, float time) =>
        Tween.To(() => MasterVolume, value => MasterVolume = value, volume, time).Unscaled();

    protected override SoundClip? GetClip(string path)
    {
        var clip = Resources.Find<SoundClip>(AssetPaths.Instance.InfoByType(AssetType.Audio, path));
        if (clip is null)
            CustomDebug.LogError($"Can't find clip by the path: {path}");
        return clip;
    }

    protected override void OnCreated()
    {
        base.MuteSfx = !CustomPlayerPrefs.GetBool(GamePreferences.SoundStatus, true);
        base.MuteMusic = !CustomPlayerPrefs.GetBool(GamePreferences.MusicStatus, true);
    }

    protected override void OnEnabled()
    {
        instance.Value = this;
        if (ApplicationManager.InstanceIfExist is { } application)
            application.OnApplicationUnload += OnApplicationUnload;
    }

    protected override void OnDisabled()
    {
        if (ApplicationManager.InstanceIfExist is { } application)
            application.OnApplicationUnload -= OnApplicationUnload;
    }

    void OnApplicationUnload()
    {
        CustomPlayerPrefs.SetBool(GamePreferences.MusicStatus, !MuteMusic, true);
        CustomPlayerPrefs.SetBool(GamePreferences.SoundStatus, !MuteSfx, true);
    }
}
