using Engine.Animation;
using Engine.Platform;
using Engine.Tweens;

namespace Engine.Tests;

public class FrameOrderTest : GameTest
{
    [Fact]
    public void AFrameGoesThroughItsStepsInOrder()
    {
        var host = new SceneObject("host").Add<Observer>(observer => observer.notes = notes);
        var player = host.Owner.Add<ClipPlayer>();
        player.clip = new AnimationClip("tick").Call(0.01f, "Animated");
        Step();
        Notes();

        MainThread.Post(() => notes.Add("posted"));
        host.StartRoutine(Wait(notes));
        Tween.Run(0, _ => notes.Add("tween"));
        player.Play();
        new SceneObject("short").Add<Observer>(observer => (observer.notes, observer.isShort) = (notes, true)).Owner.Destroy();
        Step();

        Assert.Equal("posted fixed frame routine tween after animated destroyed end", Notes());
    }

    static IEnumerator<Wait> Wait(List<string> notes)
    {
        yield return Engine.Wait.ForFrame;
        notes.Add("routine");
        yield return Engine.Wait.ForFrameEnd;
        notes.Add("end");
    }

    sealed class Observer : Component
    {
        public List<string> notes = null!;
        public bool isShort;

        public void Animated() => notes.Add("animated");

        protected override void OnFixedStep(float deltaTime) => Note("fixed");

        protected override void OnFrame(float deltaTime) => Note("frame");

        protected override void OnAfterFrame(float deltaTime) => Note("after");

        protected override void OnDestroyed() => notes.Add("destroyed");

        void Note(string hook)
        {
            if (!isShort)
                notes.Add(hook);
        }
    }
}
