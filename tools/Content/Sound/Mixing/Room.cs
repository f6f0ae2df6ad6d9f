namespace Content.Sound.Mixing;

/// <summary>
/// The room that the instruments stand in: eight echoes that feed each other. Descriptions set the public fields by name.
/// </summary>
public sealed class Room
{
    /// <summary>Seconds until an echo has fallen by 60 dB.</summary>
    public double seconds = 1.2;

    /// <summary>Above this many hertz, curtains and cushions swallow it sooner.</summary>
    public double damp = 3500;

    /// <summary>Seconds until the first echo.</summary>
    public double distance = 0.015;

    /// <summary>Lengths without a common factor, so that no two echoes fall together.</summary>
    static readonly int[] echoes = [1433, 1601, 1867, 2053, 2251, 2399, 2617, 2797];
    static readonly int[] blurs = [149, 223, 347, 521];

    /// <summary>Adds the echoes of one recording to another of the same length.</summary>
    public void Sound(Recording sent, Recording heard)
    {
        foreach (var length in blurs)
        {
            Blur(sent.Left, length);
            Blur(sent.Right, length + 12);
        }

        var lines = echoes.Select(length => new float[length]).ToArray();
        var gains = echoes.Select(length => (float)Math.Pow(10, -3 * length / (seconds * Recording.Rate))).ToArray();
        var places = new int[lines.Length];
        var soft = new float[lines.Length];
        var softness = (float)Math.Exp(-Math.Tau * damp / Recording.Rate);
        var delay = (int)(distance * Recording.Rate);
        for (var i = 0; i + delay < sent.Length; i++)
        {
            var sum = 0f;
            for (var line = 0; line < lines.Length; line++)
            {
                var echo = lines[line][places[line]] * gains[line];
                soft[line] = echo + (soft[line] - echo) * softness;
                sum += soft[line];
            }

            // Every line gets all echoes mirrored at their mean, which keeps their energy and mixes them.
            sum *= 2f / lines.Length;
            for (var line = 0; line < lines.Length; line++)
            {
                lines[line][places[line]] = (line % 2 == 0 ? sent.Left[i] : sent.Right[i]) + soft[line] - sum;
                places[line] = places[line] + 1 < lines[line].Length ? places[line] + 1 : 0;
            }

            heard.Left[i + delay] += (soft[0] - soft[2] + soft[4] - soft[6]) * 0.5f;
            heard.Right[i + delay] += (soft[1] - soft[3] + soft[5] - soft[7]) * 0.5f;
        }
    }

    /// <summary>Spreads every knock over a few milliseconds without colouring it, as an uneven wall does.</summary>
    static void Blur(float[] samples, int length)
    {
        const float Strength = 0.6f;
        var past = new float[length];
        for (int i = 0, place = 0; i < samples.Length; i++)
        {
            var inside = samples[i] + Strength * past[place];
            samples[i] = past[place] - Strength * inside;
            past[place] = inside;
            place = place + 1 < length ? place + 1 : 0;
        }
    }
}
