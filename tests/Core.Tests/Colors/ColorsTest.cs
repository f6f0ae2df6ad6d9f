/*
 * Checks the colour measures and the conversions to and from text and packed numbers, with values
 * at the ends of the range where clamping shows.
 */
using Engine;
using Modules.Colors;

namespace Core.Tests.Colors;

public class ColorsTest
{
    /// <summary>
    /// Hue is in degrees, and brightness is the middle of the largest and smallest channel: (1 +
    /// 0.8) / 2 = 0.9 for 255, 204, 204. Grey has hue and saturation 0.
    /// </summary>
    [Theory]
    [InlineData(255, 0, 0, 0, 1, 0.5f)]
    [InlineData(0, 255, 0, 120, 1, 0.5f)]
    [InlineData(0, 0, 255, 240, 1, 0.5f)]
    [InlineData(255, 0, 255, 300, 1, 0.5f)]
    [InlineData(255, 204, 204, 0, 1, 0.9f)]
    [InlineData(51, 51, 51, 0, 0, 0.2f)]
    public void HueSaturationAndBrightness(byte r, byte g, byte b, float hue, float saturation, float brightness)
    {
        var color = new Color32(r, g, b);

        Assert.Equal(hue, color.GetHue(), 0.01f);
        Assert.Equal(saturation, color.GetSaturation(), 0.01f);
        Assert.Equal(brightness, color.GetBrightness(), 0.01f);
    }

    [Fact]
    public void ColoursArePackedAndShifted()
    {
        var color = new Color32(0x12, 0xab, 0xff, 0x80);

        Assert.Equal("#12ABFF80", color.ToHex());
        Assert.Equal("#FF800000", new Color(2, 0.5f, -1, 0).ToHex());
        // Alpha takes the highest byte here, but the last place in the text above.
        Assert.Equal(0x8012abffu, color.ToUInt());
        Assert.Equal(color, color.ToUInt().ToColor32());
        // Each colour channel stops at its maximum, and alpha is not shifted.
        Assert.Equal(new Color32(0x22, 0xbb, 0xff, 0x80), color.Shift(0x10));
        Assert.Equal(new Color(1, 0.5f, 0.25f, 0), new Color(0.75f, 0.25f, 0, 0).Shift(0.25f));
    }
}
