using System.Buffers.Binary;
using NVorbis;

namespace Engine.Sound;

/// <summary>Reads sound files: 16-bit WAV and Ogg Vorbis.</summary>
static class SoundFile
{
    internal static void Decode(string path, SoundSamples samples)
    {
        if (path.EndsWith(".ogg", StringComparison.Ordinal))
            DecodeOgg(path, samples);
        else
            DecodeWav(File.ReadAllBytes(path), samples);
    }

    /// <summary>Decodes in chunks, so that playback can start before the end is decoded.</summary>
    static void DecodeOgg(string path, SoundSamples samples)
    {
        using var reader = new VorbisReader(path);
        var channels = reader.Channels;
        var buffer = new float[4096 * channels];
        while (samples.ready < samples.length)
        {
            var pairs = Math.Min(reader.ReadSamples(buffer) / channels, samples.length - samples.ready);
            if (pairs == 0)
                throw new InvalidDataException($"The sound file ends after {samples.ready} of {samples.length} samples.");
            for (var i = 0; i < pairs; i++)
                Put(samples, samples.ready + i, Round(buffer[i * channels]), Round(buffer[i * channels + channels - 1]));
            samples.ready += pairs;
        }
    }

    static void DecodeWav(ReadOnlySpan<byte> file, SoundSamples samples)
    {
        if (!file.StartsWith("RIFF"u8))
            throw new InvalidDataException("The sound file is not a WAV file.");

        var format = Chunk(file, "fmt "u8);
        var channels = BinaryPrimitives.ReadInt16LittleEndian(format[2..]);
        if (BinaryPrimitives.ReadInt16LittleEndian(format) != 1 || BinaryPrimitives.ReadInt16LittleEndian(format[14..]) != 16
            || channels is not (1 or 2))
            throw new InvalidDataException("The WAV file must hold one or two channels of 16 bits.");

        var data = Chunk(file, "data"u8);
        var pairs = Math.Min(samples.length, data.Length / (2 * channels));
        for (var i = 0; i < pairs; i++)
        {
            var pair = data[(i * 2 * channels)..];
            Put(samples, i, BinaryPrimitives.ReadInt16LittleEndian(pair), BinaryPrimitives.ReadInt16LittleEndian(pair[(2 * channels - 2)..]));
        }
    }

    static ReadOnlySpan<byte> Chunk(ReadOnlySpan<byte> file, ReadOnlySpan<byte> name)
    {
        for (var rest = file[12..]; rest.Length >= 8;)
        {
            var size = BinaryPrimitives.ReadInt32LittleEndian(rest[4..]);
            var chunk = rest.Slice(8, size);
            if (rest.StartsWith(name))
                return chunk;
            rest = rest[Math.Min(rest.Length, 8 + size + size % 2)..];
        }
        throw new InvalidDataException("The WAV file lacks a required chunk.");
    }

    static void Put(SoundSamples samples, int pair, short left, short right)
    {
        samples.stereo[2 * pair] = left;
        samples.stereo[2 * pair + 1] = right;
    }

    static short Round(float sample) => (short)Math.Clamp(sample * 32767, short.MinValue, short.MaxValue);
}
