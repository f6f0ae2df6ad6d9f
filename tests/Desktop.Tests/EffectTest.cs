using System.Numerics;
using Desktop.Painting;
using Engine;
using Engine.Drawing;

namespace Desktop.Tests;

public sealed class EffectTest : DrawnTest, IDisposable
{
    readonly LogRecorder log = new();
    readonly string folder = Directory.CreateTempSubdirectory("effects").FullName;

    public void Dispose()
    {
        log.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void AllEffectsOfTheGameWork() => Draw(() =>
    {
        using var painter = new Painter(OffscreenRenderer.Device);
        Assert.Empty(log.Entries);
    });

    [Fact]
    public void ABrokenEffectIsToldWithItsFileAndLineAndThePlainPictureIsDrawn() => Draw(() =>
    {
        foreach (var file in Directory.EnumerateFiles(Path.Combine(AppContext.BaseDirectory, "Effects")))
            File.Copy(file, Path.Combine(folder, Path.GetFileName(file)));
        File.WriteAllText(Path.Combine(folder, "Typo.glsl"), """
            uniform float _Size; // = 2
            uniform sampler2D _Other;
            void main()
            {
                gl_FragColor = texture2D(picture, texel) * colour;
            }
            """);
        File.WriteAllText(Path.Combine(folder, "Unlinked.glsl"), "vec4 missing();\nvoid main() { gl_FragColor = missing(); }");

        using var targets = new RenderTargets(OffscreenRenderer.Device);
        using var effects = new EffectLibrary(OffscreenRenderer.Device, folder);
        using var textures = new TextureCache(OffscreenRenderer.Device, targets, effects);
        effects.Validate(targets, textures);

        Assert.Equal(2, log.Entries.Count);
        Assert.Contains(log.Entries, entry => entry.Text.StartsWith("Typo.glsl, line 5", StringComparison.Ordinal));
        Assert.Contains(log.Entries, entry => entry.Text.StartsWith("Unlinked.glsl", StringComparison.Ordinal));
        Assert.Same(effects.Plain, effects.Get("Typo"));
        Assert.Equal(2, log.Entries.Count);
        Assert.Same(effects.Plain, effects.Get("Unheard"));
        Assert.Same(effects.Plain, effects.Get("Unheard"));
        Assert.Equal(3, log.Entries.Count);
    });

    [Fact]
    public void ValuesComeFromTheRendererThenItsMaterialThenAllThenTheEffect() => Draw(() =>
    {
        Scenes.Register("one", () =>
        {
            var camera = new SceneObject("camera").Add<Camera>();
            camera.clearColor = Color.Black;
            var sprite = new SceneObject("sprite").Add<SpriteRenderer>();
            sprite.Sprite = new Sprite(new Texture(Filled(new Color(0.4f, 0.4f, 0.4f))));
            sprite.Material = new Material("Tinted");
        });
        GameLoop.Start("one");
        GameLoop.Step();
        var sprite = Scenes.FindFirst<SpriteRenderer>()!;

        Assert.Equal(0.4f, Brightness(), 0.01f);
        Material.Globals.Set("_AdditiveValue", 0.5f);
        Assert.Equal(0.2f, Brightness(), 0.01f);
        sprite.Material!.Values.Set("_AdditiveValue", 2f);
        Assert.Equal(0.8f, Brightness(), 0.01f);
        sprite.Values.Set("_AdditiveValue", 0.25f);
        Assert.Equal(0.1f, Brightness(), 0.01f);

        static float Brightness() => ColorAt(OffscreenRenderer.Capture(), 0, 0).r;
    });

    [Theory]
    [InlineData(true, 0.5f, 1)]
    [InlineData(true, 1, 0)]
    [InlineData(false, 0.5f, 0)]
    public void AnObjectSweepLightsOnlyItsOwnTextureAndANormalMapDisplacesIt(bool isSweptTexture, float normalRed, float brightness) => Draw(() =>
    {
        new SceneObject("camera").Add<Camera>();
        var sprite = new SceneObject("sprite").Add<SpriteRenderer>();
        sprite.Sprite = new Sprite(new Texture(Filled(Color.Black)));
        sprite.Transform.LocalScale = new Vector3(40);
        sprite.Material = new Material("Piece");
        sprite.Values.Set("_NormalMapTex", new Texture(Filled(new Color(normalRed, 0.5f, 1))));
        sprite.Values.Set("_ObjectRect", new Vector4(0, 0, 1, 1));
        Material.Globals.Set("_ShinePictureId", isSweptTexture ? sprite.Sprite.Texture.Id : 0);
        Material.Globals.Set("_ShineLocation", 0.5f);
        Material.Globals.Set("_ShinePower", 1);

        Assert.Equal(brightness, ColorAt(OffscreenRenderer.Capture(), 0, 0).r, 0.05f);
    });

    static Picture Filled(Color color)
    {
        var picture = new Picture(16, 16);
        for (var i = 0; i < 256; i++)
            picture[i % 16, i / 16] = color;
        return picture;
    }

    [Fact]
    public void AValueThatEqualsTheEffectsDefaultKeepsTheBatch() => Draw(() =>
    {
        var camera = new SceneObject("camera").Add<Camera>();
        var material = new Material("Piece");
        var picture = new Sprite(new Texture(Filled(Color.White)));
        var sprites = Enumerable.Range(0, 3).Select(_ => new SceneObject("sprite").Add<SpriteRenderer>()).ToList();
        sprites.ForEach(sprite => sprite.Sprite = picture);
        sprites.ForEach(sprite => sprite.Material = material);
        OffscreenRenderer.Attach();
        var list = new DrawList();

        foreach (var (value, calls) in new[] { (1f, 1), (2f, 3) })
        {
            sprites[1].Values.Set("_AdditiveValue", value);
            list.Fill(camera);
            Assert.Equal(calls, list.Calls.Length);
        }
    });
}
