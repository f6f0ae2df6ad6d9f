using Engine;
using Modules.Collections;
using static Quenlith.BaseAudioManager;

namespace Quenlith;

/// <summary>Yields the names of music tracks endlessly: in list order, shuffled once, or at random.</summary>
sealed class Playlist
{
    readonly List<string> tracks;
    readonly PlayingOrder order;
    int playlistPointer = -1;

    /// <summary>For <see cref="PlayingOrder.Shuffle"/> the list is shuffled in place.</summary>
    internal Playlist(List<string> tracks, PlayingOrder order)
    {
        this.tracks = tracks;
        this.order = order;
        if (order == PlayingOrder.Shuffle)
            tracks.Shuffle();
    }

    internal string NextTrack()
    {
        playlistPointer = order == PlayingOrder.Random ? RandomOtherIndex() : (playlistPointer + 1) % tracks.Count;
        return tracks[playlistPointer];
    }

    /// <summary>No track plays twice in a row, unless it is the only one.</summary>
    int RandomOtherIndex()
    {
        if (tracks.Count == 1)
            return 0;

        int index;
        do
            index = Chance.Range(0, tracks.Count);
        while (index == playlistPointer);
        return index;
    }
}
