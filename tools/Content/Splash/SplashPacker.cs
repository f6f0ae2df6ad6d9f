using Content.Building;
using Content.Pictures;
using Engine.Drawing;
using SkiaSharp;

namespace Content.Splash;

/// <summary>Packs the still parts of the loading screen, its room and its title, as the picture that the window opens with.</summary>
sealed class SplashPacker : IPacker
{
    const float Density = (float)SplashFile.Width / Screen.Width;

    /// <summary>From the top of the screen to the title's centre, as on the loading screen.</summary>
    const float TitleFromTop = 330;

    public IEnumerable<Product> Plan(SourceTree sources)
    {
        var room = new SvgSource(sources.PathOf("art/Backgrounds/loading.svg"));
        var title = new SvgSource(sources.PathOf("art/Title/title.svg"));
        var key = sources.KeyWithCode("tools/Content/Splash", "tools/Content/Pictures")
            .Add(room.Bytes).Add(title.Bytes).Add($"{SplashFile.Name} {SplashFile.Width}");
        yield return new Product("splash", key, output => output.Write(SplashFile.Name, Compose(room, title).Bytes));
    }

    static Pixels Compose(SvgSource room, SvgSource title)
    {
        using var bitmap = new SKBitmap(SplashFile.Width, SplashFile.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Black);
        Draw(canvas, room, left: 0, top: 0);
        Draw(canvas, title, left: (Screen.Width - title.Width) / 2, top: TitleFromTop - title.Height / 2);
        return Pixels.From(bitmap);
    }

    static void Draw(SKCanvas canvas, SvgSource drawing, float left, float top)
    {
        var pixels = drawing.Render(Density);
        using var image = SKImage.FromPixelCopy(Pixels.Format(pixels.Width, pixels.Height), pixels.Bytes);
        canvas.DrawImage(image, left * Density, top * Density, new SKSamplingOptions(SKFilterMode.Linear));
    }
}
