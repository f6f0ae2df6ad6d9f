namespace Content.Sound.Mixing;

/// <summary>The reverb: a feedback delay network of eight lines. Sound files set the public fields by name.</summary>
public sealed class Room
{
    /// <summary>The reverb time: seconds to fall by 60 dB.</summary>
    public double seconds = 1.2;

    /// <summary>The damping cut-off: above this many hertz the reverb decays faster.</summary>
    public double damp = 3500;

    /// <summary>The pre-delay, in seconds.</summary>
    public double distance = 0.015;

    /// <summary>Delay lengths without a common factor, so that no two echoes coincide.</summary>
    static readonly int[] echoes = [1433, 1601, 1867, 2053, 2251, 2399, 2617, 2797];
    static readonly int[] diffusers = [149, 223, 347, 521];

    /// <summary>Adds the reverb of one recording to another of the same length.</summary>
    public void Sound(Recording sent, Recording heard)
    {
        foreach (var length in diffusers)
        {
            Diffuse(sent.Left, length);
            Diffuse(sent.Right, length + 12);
        }

        var lines = echoes.Select(length => new float[length]).ToArray();
        var gains = echoes.Select(length => (float)Math.Pow(10, -3 * length / (seconds * Recording.Rate))).ToArray();
        var cursors = new int[lines.Length];
        var soft = new float[lines.Length];
        var softness = (float)Math.Exp(-Math.Tau * damp / Recording.Rate);
        var delay = (int)(distance * Recording.Rate);
        for (var i = 0; i + delay < sent.Length; i++)
        {
            var sum = 0f;
            for (var line = 0; line < lines.Length; line++)
            {
                var echo = lines[line][cursors[line]] * gains[line];
                soft[line] = echo + (soft[line] - echo) * softness;
                sum += soft[line];
            }

            // A Householder reflection mixes the lines and preserves their energy.
            sum *= 2f / lines.Length;
            for (var line = 0; line < lines.Length; line++)
            {
                lines[line][cursors[line]] = (line % 2 == 0 ? sent.Left[i] : sent.Right[i]) + soft[line] - sum;
                cursors[line] = cursors[line] + 1 < lines[line].Length ? cursors[line] + 1 : 0;
            }

            heard.Left[i + delay] += (soft[0] - soft[2] + soft[4] - soft[6]) * 0.5f;
            heard.Right[i + delay] += (soft[1] - soft[3] + soft[5] - soft[7]) * 0.5f;
        }
    }

    /// <summary>An all-pass filter, which diffuses transients over a few milliseconds without colouring them.</summary>
    static void Diffuse(float[] samples, int length)
    {
        const float Strength = 0.6f;
        var past = new float[length];
        for (int i = 0, cursor = 0; i < samples.Length; i++)
        {
            var inside = samples[i] + Strength * past[cursor];
            samples[i] = past[cursor] - Strength * inside;
            past[cursor] = inside;
            cursor = cursor + 1 < length ? cursor + 1 : 0;
        }
    }
}
