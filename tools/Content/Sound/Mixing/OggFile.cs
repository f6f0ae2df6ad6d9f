using OggVorbisEncoder;

namespace Content.Sound.Mixing;

/// <summary>Encodes music as Ogg Vorbis that loops seamlessly.</summary>
public static class OggFile
{
    /// <summary>The game's decoder skips this many samples at the start, so they are filled with the end of the loop.</summary>
    const int LeftOut = 1024;

    const int Block = 1024;

    /// <summary>The start is repeated after the end, so that both sides of the loop point are encoded alike.</summary>
    const int Beyond = 4 * Block;

    public static byte[] Encode(Recording loop)
    {
        var length = LeftOut + loop.Length + Beyond;
        float[][] samples = [Around(loop.Left, length), Around(loop.Right, length)];

        var info = VorbisInfo.InitVariableBitRate(2, Recording.Rate, 0.5f);
        var pages = new OggStream(1);
        pages.PacketIn(HeaderPacketBuilder.BuildInfoPacket(info));
        pages.PacketIn(HeaderPacketBuilder.BuildCommentsPacket(new Comments()));
        pages.PacketIn(HeaderPacketBuilder.BuildBooksPacket(info));

        using var file = new MemoryStream();
        WritePages(file, pages, all: true);
        var encoder = ProcessingState.Create(info);
        for (var start = 0; start < length; start += Block)
        {
            encoder.WriteData(samples, Math.Min(Block, length - start), start);
            WritePackets(file, encoder, pages);
        }
        encoder.WriteEndOfStream();
        WritePackets(file, encoder, pages);
        WritePages(file, pages, all: true);
        return file.ToArray();
    }

    static float[] Around(float[] channel, int length)
    {
        var around = new float[length];
        for (var i = 0; i < length; i++)
            around[i] = channel[(i - LeftOut + channel.Length) % channel.Length];
        return around;
    }

    static void WritePackets(MemoryStream file, ProcessingState encoder, OggStream pages)
    {
        while (encoder.PacketOut(out var packet))
        {
            pages.PacketIn(packet);
            WritePages(file, pages, all: false);
        }
    }

    static void WritePages(MemoryStream file, OggStream pages, bool all)
    {
        while (pages.PageOut(out var page, all))
        {
            file.Write(page.Header);
            file.Write(page.Body);
        }
    }
}
