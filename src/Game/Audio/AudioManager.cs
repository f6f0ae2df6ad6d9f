using Engine;
using Engine.Sound;
using Engine.Tweens;
using Modules.Logging;
using Modules.Saving;
using Quenlith.Asset;

namespace Quenlith;

/// <summary>
/// Plays the game's music and sounds by name. It stores the player's two mute switches, and ducks the music while any sender requests
/// it.
/// </summary>
public class AudioManager : BaseAudioManager, IInitializable, IUpdatable
{
    static readonly Static<AudioManager?> instance = new(() => null);

    /// <summary>The senders that duck the music now.</summary>
    static readonly Static<List<object>> musicMutedObjects = new(() => []);

    public static AudioManager Instance => InstanceIfExist!;

    /// <summary>Null before the manager is created and after it is destroyed.</summary>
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

    /// <summary>Plays an interface sound; a null or empty name plays nothing.</summary>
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
    /// A sender's first call ducks the music and its second call undoes that. The volume changes only when the first sender is added
    /// and when the last is removed.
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

    /// <summary>Tweens the volume of sounds. Senders are not counted: the last call wins.</summary>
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
        ResetSnapshots();
    }
}
