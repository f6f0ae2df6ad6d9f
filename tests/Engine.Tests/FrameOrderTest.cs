/*
 * Prepares something for each step of a single frame, lets that frame run and compares the order
 * of the notes. The objects, the painter and the callbacks write into one shared list, so its text
 * is the order of the steps.
 */
using System.Numerics;
using Engine.Animation;
using Engine.Drawing;
using Engine.Interface;
using Engine.Platform;
using Engine.Touch;
using Engine.Tweens;

namespace Engine.Tests;

public class FrameOrderTest : WitnessTest
{
    [Fact]
    public void AFrameGoesThroughItsStepsInOrder()
    {
        var host = new SceneObject("host").Add<Observer>(observer => observer.notes = notes);
        var player = host.Owner.Add<ClipPlayer>();
        // The call lies at 0.01 seconds, early enough for a single frame to pass it.
        player.clip = new AnimationClip("tick").Call(0.01f, "Animated");
        var row = new SceneObject("row").Add<Row>();
        row.FitsWidth = true;
        var item = row.Owner.AddChild("item").Add<RectTransform>();
        row.Get<RectTransform>().SizeChanged += () => notes.Add("arranged");
        // The first frame gets the start of the host and the first layout out of the way; their
        // notes are thrown away.
        Step();
        Notes();

        Screen.Painter = new Painter(notes);
        Keys.Receiver = host;
        Input.Type("a");
        MainThread.Post(() => notes.Add("posted"));
        Resources.LoadInBackground<Asset>("nothing").WhenDone += () => notes.Add("loaded");
        var (guest, other) = (new SceneObject("guest"), new SceneObject("other"));
        // Resizing the item makes the row, which fits its width, change its own size. So
        // "arranged" proves that layout follows the destroying and precedes the drawing.
        guest.Add<Witness>().actions["destroyed"] = _ => item.Size = new Vector2(300);
        other.Add<Witness>();
        // Destroying is put off: the guest still starts and has its frame before it goes.
        guest.Destroy();
        host.StartRoutine(Wait(other));
        Tween.Run(0, _ => notes.Add("tween"));
        player.Play();
        // Drops what creating and enabling the witnesses has noted, so that the text begins with
        // the frame itself.
        Notes();
        Step();

        Assert.Equal("posted typed loaded guest.started other.started fixed frame guest.frame other.frame routine tween after animated "
            + "guest.disabled guest.destroyed arranged drawn end other.disabled other.destroyed", Notes());
    }

    /// <summary>
    /// The method hides the type of the same name, hence Engine.Wait inside. What it destroys at
    /// the end of the frame is gone within that same frame, after the drawing.
    /// </summary>
    IEnumerator<Wait> Wait(SceneObject last)
    {
        yield return Engine.Wait.ForFrame;
        notes.Add("routine");
        yield return Engine.Wait.ForFrameEnd;
        notes.Add("end");
        last.Destroy();
    }

    sealed class Observer : Component, ITextReceiver
    {
        public List<string> notes = null!;

        public void Animated() => notes.Add("animated");

        public void OnTyped(string text) => notes.Add("typed");

        public void OnKey(Key key) { }

        public void OnTypingEnded() { }

        protected override void OnFixedStep(float deltaTime) => notes.Add("fixed");

        protected override void OnFrame(float deltaTime) => notes.Add("frame");

        protected override void OnAfterFrame(float deltaTime) => notes.Add("after");
    }

    sealed class Painter(List<string> notes) : IPainter
    {
        public void PaintFrame() => notes.Add("drawn");

        public void Paint(Camera camera) { }

        public Picture Read(RenderTexture texture) => new(1, 1);
    }
}
