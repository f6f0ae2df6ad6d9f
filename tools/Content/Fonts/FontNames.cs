using System.Text;
using static System.Buffers.Binary.BinaryPrimitives;

namespace Content.Fonts;

/// <summary>Gives a TrueType file another family name, which a changed typeface must have. Its copyright and licence stay in it.</summary>
static class FontNames
{
    const int DirectoryStart = 12;
    const int DirectoryEntry = 16;
    const int RecordsStart = 6;
    const int RecordLength = 12;
    const int AdjustmentInHead = 8;
    const uint ChecksumOfFile = 0xB1B0AFBA;

    /// <summary>The identifiers of names that contain the family: alone, with its weight, and as unique and PostScript names.</summary>
    static readonly int[] familyNames = [1, 3, 4, 6, 16, 18];

    public static byte[] Rename(byte[] file, string oldFamily, string newFamily)
    {
        var entry = FindTable(file, "name");
        var names = Replace(TableAt(file, entry), oldFamily, newFamily);

        // The new table follows the others; the old one's place stays blank.
        var renamed = new byte[Align(file.Length) + Align(names.Length)];
        file.CopyTo(renamed, 0);
        TableAt(renamed, entry).Clear();
        names.CopyTo(renamed, Align(file.Length));
        WriteUInt32BigEndian(renamed.AsSpan(entry + 4), Checksum(renamed.AsSpan(Align(file.Length))));
        WriteInt32BigEndian(renamed.AsSpan(entry + 8), Align(file.Length));
        WriteInt32BigEndian(renamed.AsSpan(entry + 12), names.Length);

        var adjustment = TableAt(renamed, FindTable(renamed, "head"))[AdjustmentInHead..];
        WriteUInt32BigEndian(adjustment, 0);
        WriteUInt32BigEndian(adjustment, ChecksumOfFile - Checksum(renamed));
        return renamed;
    }

    /// <summary>Copies the table of names with its texts behind the records. They are in UTF-16.</summary>
    static byte[] Replace(ReadOnlySpan<byte> table, string oldFamily, string newFamily)
    {
        var count = ReadUInt16BigEndian(table[2..]);
        var oldTexts = table[ReadUInt16BigEndian(table[4..])..];
        var records = table[..(RecordsStart + count * RecordLength)].ToArray();
        WriteUInt16BigEndian(records.AsSpan(4), (ushort)records.Length);
        var texts = new List<byte>();
        for (var i = 0; i < count; i++)
        {
            var record = records.AsSpan(RecordsStart + i * RecordLength, RecordLength);
            var text = oldTexts.Slice(ReadUInt16BigEndian(record[10..]), ReadUInt16BigEndian(record[8..])).ToArray();
            if (familyNames.Contains(ReadUInt16BigEndian(record[6..])))
                text = Encoding.BigEndianUnicode.GetBytes(Encoding.BigEndianUnicode.GetString(text).Replace(oldFamily, newFamily));
            WriteUInt16BigEndian(record[8..], (ushort)text.Length);
            WriteUInt16BigEndian(record[10..], (ushort)texts.Count);
            texts.AddRange(text);
        }
        return [.. records, .. texts];
    }

    /// <summary>Where the directory tells a table's name, checksum, place and length, four bytes each.</summary>
    static int FindTable(byte[] file, string name)
    {
        var entry = DirectoryStart;
        while (Encoding.ASCII.GetString(file, entry, 4) != name)
            entry += DirectoryEntry;
        return entry;
    }

    static Span<byte> TableAt(byte[] file, int entry) =>
        file.AsSpan(ReadInt32BigEndian(file.AsSpan(entry + 8)), ReadInt32BigEndian(file.AsSpan(entry + 12)));

    static int Align(int length) => (length + 3) / 4 * 4;

    static uint Checksum(ReadOnlySpan<byte> bytes)
    {
        var sum = 0u;
        for (; bytes.Length > 0; bytes = bytes[4..])
            sum += ReadUInt32BigEndian(bytes);
        return sum;
    }
}
