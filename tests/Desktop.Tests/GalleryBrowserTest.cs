using System.Numerics;
using Engine;
using Engine.Interface;
using Engine.Sound;
using Engine.Touch;

namespace Desktop.Tests;

/// <summary>A person in the gallery, who opens things and looks through the game's pictures, skeletons and sounds.</summary>
public class GalleryBrowserTest : DrawnTest
{
    [Fact]
    public void EverySubjectOpensAndTheBackKeyLeadsToTheList() => Draw(() =>
    {
        using var log = new LogRecorder();
        Launch.Scene(Gallery.GalleryScenes.Browser);
        Pass(0.1f);
        foreach (var subject in Gallery.GalleryScenes.Subjects)
        {
            Press(subject.Name);
            Assert.True(Scenes.IsLoaded(subject.Name), $"'{subject.Name}' doesn't open");
            Pass(0.5f);
            Input.Press(Key.Escape);
            Pass(0.1f);
            Assert.Same(Scenes.Main, Assert.Single(Scenes.Loaded));
        }

        Assert.Empty(log.Entries);
    });

    [Fact]
    public void PicturesAreShownLargeFolderByFolder() => Draw(() =>
    {
        Show("Pictures");
        Press("Pieces");
        Press("Pieces/heart");
        Assert.True(ColorAt(OffscreenRenderer.Capture(), 0, 612) is { r: > 0.8f, g: < 0.5f }, "a large heart");
        Press("arrowLeft", isIcon: true);
        Press("arrowLeft", isIcon: true);
        Assert.True(ColorAt(OffscreenRenderer.Capture(), 0, 612) is { b: < 0.5f }, "a large flower");
    });

    [Fact]
    public void SkeletonsMoveAndDress() => Draw(() =>
    {
        Show("Skeletons");
        Press("mouse");
        var dressed = OffscreenRenderer.Capture();
        Press("bare");
        var bare = OffscreenRenderer.Capture();
        Assert.NotEqual(ColorAt(dressed, 0, 600), ColorAt(bare, 0, 600));

        Press("wave");
        Pass(0.4f);
        var waving = OffscreenRenderer.Capture();
        Assert.True(Enumerable.Range(-45, 90).Count(x => ColorAt(bare, x * 10, 150, 1) != ColorAt(waving, x * 10, 150, 1)) > 5);
    });

    [Fact]
    public void SoundsAreHeardAsLoudAndAsClearAsChosen() => Draw(() =>
    {
        Launch.Scene("Sounds");
        Mixer.Main.HasDevice = true;
        Resources.Load<SoundClip>("Sounds/BoosterMade")!.Prepare();
        Pass(0.1f);
        Assert.Equal(0, Listen().Loudness);

        Press("Sounds/BoosterMade");
        var clear = Listen();
        Press("Sounds/BoosterMade");
        Press("Next room");
        Listen();
        Assert.Equal(0, Listen().Loudness);

        Press("Sounds/BoosterMade");
        var muffled = Listen();
        Assert.True(muffled.Loudness > 0 && muffled.Sharpness < clear.Sharpness / 2, $"{muffled} after {clear}");
    });

    [Fact]
    public void TheDebugPanelCountsAndHoldsTheTime() => Draw(() =>
    {
        var none = Show("Debug panel");
        Touch(540, 157);
        Assert.NotEqual(ColorAt(none, -420, 691, 10), ColorAt(OffscreenRenderer.Capture(), -420, 691, 10));

        Touch(190, 370);
        var still = OffscreenRenderer.Capture();
        Pass(1);
        Assert.Equal(still.Pixels, OffscreenRenderer.Capture().Pixels);

        static void Touch(float x, float y)
        {
            Input.Press(new Vector2(x, Engine.Drawing.Screen.Height - y));
            Pass(0.05f);
            Input.Lift();
            Pass(0.1f);
        }
    });

    /// <summary>Scrolls to the button of that name, or with that icon, and touches it.</summary>
    static void Press(string name, bool isIcon = false)
    {
        var target = isIcon ? Scenes.FindObject(name)!.Transform.Parent!.Owner
            : Scenes.FindAll<Control>().Find(control => control.Owner.Name == name)!.Owner;
        if (target.FindInParents<ScrollView>() is { } view)
            for (var i = 0; i <= 200 && !IsReachable(target); i++)
            {
                view.NormalizedPosition = new Vector2(i / 200f, 1 - i / 200f);
                Pass(0.02f);
            }

        Input.Press(Picking.PointOf(target));
        Pass(0.05f);
        Input.Lift();
        Pass(0.1f);
    }

    static bool IsReachable(SceneObject target) => Picking.At(Picking.PointOf(target))?.Transform.IsDescendantOf(target.Transform) == true;

    /// <summary>How loud the next half second is, and how much of it lies between one sample and the next.</summary>
    static (double Loudness, double Sharpness) Listen()
    {
        var samples = new short[Mixer.SampleRate];
        Mixer.Main.Render(samples);
        return (samples.Average(sample => Math.Abs((double)sample)),
            samples.Skip(2).Zip(samples, (next, last) => Math.Abs((double)next - last)).Average());
    }
}
