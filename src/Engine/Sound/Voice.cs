namespace Engine.Sound;

/// <summary>One playback of a clip. Starts and stops that would click are ramped over a block.</summary>
sealed class Voice
{
    internal readonly SoundSource source;
    internal readonly SoundClip clip;

    readonly float volume;

    /// <summary>In samples.</summary>
    double place;

    SoundSamples? samples;
    float delay;
    float gain;

    internal bool isPaused;
    internal bool isStopped;
    internal bool isOver;

    /// <param name="source">Gives volume, pitch and group at any time, and the loop to its main voice.</param>
    internal Voice(SoundSource source, SoundClip clip, float volume, float position = 0, float delay = 0)
    {
        this.source = source;
        this.clip = clip;
        this.volume = volume;
        this.delay = delay;
        place = Math.Round((double)position * clip.rate) % Math.Max(1, clip.length);
    }

    /// <summary>Seconds from the clip's start.</summary>
    internal float Position => (float)(place / clip.rate);

    internal MixerGroup Group => source.group ?? Mixer.Main.Master;

    internal bool IsAudible => !isPaused && !isStopped && delay <= 0;

    /// <summary>Samples of the clip that pass in a second.</summary>
    double Pace => clip.rate * (double)Math.Max(0, source.pitch);

    /// <summary>Adds the next stretch to the sound, pairs of left and right.</summary>
    internal void Mix(Span<float> sound)
    {
        var goal = isPaused || isStopped ? 0 : source.volume * volume;
        if (samples is null)
        {
            samples = clip.Samples();
            gain = place > 0 ? 0 : goal;
        }

        if ((isPaused || isStopped) && gain == 0)
            isOver = isStopped;
        else if (!IsDelayed(sound.Length / 2f / Mixer.SampleRate))
            Mix(sound, (goal - gain) * 2 / sound.Length);
    }

    /// <summary>Moves on without being heard.</summary>
    internal void Skip(float seconds)
    {
        isOver = isStopped;
        gain = isPaused ? 0 : source.volume * volume;
        if (isPaused || isStopped || IsDelayed(seconds))
            return;

        place += seconds * Pace;
        EndReached();
    }

    void Mix(Span<float> sound, float ramp)
    {
        var step = Pace / Mixer.SampleRate;
        for (var i = 0; i < sound.Length && !EndReached(); i += 2)
        {
            var pair = (int)place;
            if (pair >= samples!.ready)
                return;

            var between = (float)(place - pair);
            gain += ramp;
            sound[i] += Interpolate(2 * pair, between) * gain;
            sound[i + 1] += Interpolate(2 * pair + 1, between) * gain;
            place += step;
        }
    }

    bool IsDelayed(float seconds)
    {
        if (delay <= 0)
            return false;

        if (!isPaused)
            delay -= seconds;
        isOver = isStopped;
        return true;
    }

    bool EndReached()
    {
        if (place < clip.length)
            return false;

        if (clip.length > 0 && source.loop && source.IsMain(this))
            place %= clip.length;
        else
            isOver = true;
        return isOver;
    }

    float Interpolate(int index, float part)
    {
        var stereo = samples!.stereo;
        return (stereo[index] + (stereo[index + 2] - stereo[index]) * part) / 32768;
    }
}
