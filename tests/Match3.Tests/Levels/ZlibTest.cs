namespace Modules.Match3.Tests;

public class ZlibTest
{
    [Fact]
    public void NothingSurvivesCompression() =>
        Assert.Empty(ZlibDataCompressing.DecompressZlib_ToBytes(ZlibDataCompressing.CompressZlib([])));

    [Fact]
    public void DataThatIsCutOffAnywhereIsRefused()
    {
        var data = "Three hearts in a row, three hearts in a row."u8.ToArray();
        var packed = ZlibDataCompressing.CompressZlib(data);
        Assert.Equal(data, ZlibDataCompressing.DecompressZlib_ToBytes(packed));
        for (var length = 0; length < packed.Length; length++)
            Assert.Throws<InvalidDataException>(() => ZlibDataCompressing.DecompressZlib_ToBytes(packed[..length]));
    }
}
