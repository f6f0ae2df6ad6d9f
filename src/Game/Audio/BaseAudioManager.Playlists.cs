using Engine;
using Modules.Collections;

namespace Quenlith;

/// <summary>Playlists: each piece of music plays once, then the next one begins.</summary>
public partial class BaseAudioManager
{
    public PlayingOrder PlaylistPlayingOrder;

    List<string> playlist = [];
    int playlistPointer;

    /// <summary>Raised to go on to the next piece of the playlist.</summary>
    public event Action? ChangingPlaylistTrack;

    public enum PlayingOrder
    {
        Default = 0,
        Random = 1,
        Shuffle = 2,
    }

    /// <summary>The playlist runs, but its piece of music has ended. A pause because of the lost focus is no end.</summary>
    protected bool IsNextTrackDue =>
        mode == (PlayMode.PlayingMusic | PlayMode.PlaylistActive) && !IsMusicPlaying && volumeOnFocusLost is null;

    /// <summary>Plays music by name: one piece over and over, several as a playlist.</summary>
    public void PlayMusic(string? first, params List<string>? others)
    {
        if (!string.IsNullOrEmpty(first))
            PlayMusic([first, .. others ?? []]);
    }

    /// <inheritdoc cref="PlayMusic(string, List{string})"/>
    public void PlayMusic(List<string>? names)
    {
        switch (names)
        {
            case null or []:
                break;

            case [var only]:
                CurrentMusic = only;
                PlayTrack(GetClip(only));
                break;

            default:
                StartPlaylist(names);
                break;
        }
    }

    public void StartPlaylist(List<string> list)
    {
        LeavePlaylist();
        playlist = list;
        playlistPointer = -1;
        musicSource1.loop = musicSource2.loop = false;
        mode |= PlayMode.PlaylistActive;
        ChangingPlaylistTrack += PlayNextTrack;
        if (PlaylistPlayingOrder == PlayingOrder.Shuffle)
            playlist.Shuffle();
        PlayNextTrack();
    }

    public void ChangePlaylistTrack() => ChangingPlaylistTrack?.Invoke();

    void LeavePlaylist()
    {
        mode &= ~PlayMode.PlaylistActive;
        ChangingPlaylistTrack -= PlayNextTrack;
    }

    void PlayNextTrack()
    {
        playlistPointer = PlaylistPlayingOrder == PlayingOrder.Random ? AnotherIndex() : (playlistPointer + 1) % playlist.Count;
        CurrentMusic = playlist[playlistPointer];
        PlayMusic(GetClip(CurrentMusic));
    }

    /// <summary>Any but the present one, if there is another.</summary>
    int AnotherIndex()
    {
        if (playlist.Count == 1)
            return 0;

        int index;
        do
            index = Chance.Range(0, playlist.Count);
        while (index == playlistPointer);
        return index;
    }
}
