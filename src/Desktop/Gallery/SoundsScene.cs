using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Sound;
using Engine.Text;
using Quenlith.Kit;

namespace Desktop.Gallery;

/// <summary>Plays any sound or music of the game, at any volume and with an optional low-pass.</summary>
sealed class SoundsScene : Component
{
    /// <summary>The low-pass cut-off, in hertz.</summary>
    const float Muffled = 700;

    static readonly Color raspberry = new(0.85f, 0.2f, 0.43f);

    SoundSource source = null!;
    MixerGroup group = null!;
    Image? progress;

    [GallerySubject("Sounds", "Interface/iconSoundOn")]
    internal static void Build() => new SceneObject("Sounds").Add<SoundsScene>();

    protected override void OnCreated()
    {
        group = Mixer.Main.FindGroup("Gallery") ?? Mixer.Main.AddGroup("Gallery");
        source = Owner.Add<SoundSource>();
        source.group = group;

        var canvas = GalleryKit.AddCanvas(GalleryKit.AddCamera());
        AddControls(canvas);
        var panel = canvas.AddRaised("Interface/panel", 1020, 1440).At(0, -90).CatchingTouches();
        var list = GalleryKit.AddScrollView(panel, -14, 0, 920, 1380).content!.Add<Column>();
        list.FitsHeight = true;
        list.Spacing = 12;
        foreach (var clip in Resources.LoadAll<SoundClip>("").Distinct())
            AddLine(list, clip);
    }

    protected override void OnFrame(float deltaTime) =>
        progress?.FillAmount = source is { IsPlaying: true, clip: { } clip } ? source.Position / clip.Length : 0;

    void AddControls(Canvas canvas)
    {
        canvas.AddPicture("Interface/iconSoundOn").At(-460, 790);
        var volume = GalleryKit.AddSlider(canvas, -170, 790, 420);
        volume.Changed += value => group.Volume = value == 0 ? MixerGroup.Silence : MathF.Log10(value) * 40;
        volume.Value = 1;

        canvas.AddText("", 38).Sized(210, 100).At(215, 790).Text = "Next room";
        var wall = canvas.AddPicture("Interface/toggleOff").At(420, 790).CatchingTouches().Owner.Add<Toggle>();
        wall.Owner.Name = "Next room";
        wall.onSprite = Sprite.Named("Interface/toggleOn");
        wall.offSprite = Sprite.Named("Interface/toggleOff");
        wall.Changed += isOn => group.MoveTo(isOn ? 0.8f : 1, isOn ? Muffled : MixerGroup.Open, 0.3f);
    }

    void AddLine(Column list, SoundClip clip)
    {
        var line = list.AddFrame("Interface/well", 920, 120).CatchingTouches().Owner.Add<Button>();
        line.Owner.Name = clip.Name;
        var played = line.AddArea("played", raspberry).Sized(850, 8).At(0, -42);
        played.DrawMode = DrawMode.Filled;
        played.FillAmount = 0;
        line.AddPicture("Interface/iconPlay").Sized(72, 72).At(-400, 4);
        line.AddText("", 38).Aligned(TextAlignment.Left).Sized(600, 80).At(-30, 8).Text = clip.Name[(clip.Name.LastIndexOf('/') + 1)..];
        line.AddText("", 34).Aligned(TextAlignment.Right).Sized(180, 80).At(340, 8).Text = $"{clip.Length:0.0} s";
        line.Clicked += () => Play(clip, played);
    }

    /// <summary>Clicking the clip that is playing stops it.</summary>
    void Play(SoundClip clip, Image progressBar)
    {
        var wasPlaying = source.IsPlaying && source.clip == clip;
        source.Stop();
        progress?.FillAmount = 0;
        progress = progressBar;
        source.clip = clip;
        if (!wasPlaying)
            source.Play();
    }
}
