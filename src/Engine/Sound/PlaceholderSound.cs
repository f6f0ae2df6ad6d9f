namespace Engine.Sound;

/// <summary>Two soft knocks in place of a sound that can't be read.</summary>
static class PlaceholderSound
{
    internal static void Fill(SoundSamples samples)
    {
        Array.Clear(samples.stereo);
        for (var i = 0; i < Math.Min(samples.length, samples.rate / 2); i++)
        {
            var time = (double)i / samples.rate % 0.15;
            var knock = i < samples.rate * 0.3 ? Math.Sin(Math.Tau * 330 * time) * Math.Exp(-40 * time) : 0;
            samples.stereo[2 * i] = samples.stereo[2 * i + 1] = (short)(8000 * knock);
        }
    }
}
