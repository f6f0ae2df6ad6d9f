/*
 * Drives a full-screen cover by tweening progress values of its material. Show and Hide take the
 * same path: finish an opposite run, return early if already in the wanted state, then let Prepare
 * reset the material, Fade pick the pattern and Run play the tween. IsShow flips when a fade
 * starts, whereas the image stays enabled from Show until the fade of Hide has ended.
 */
using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Tweens;

namespace Modules.Story;

/// <summary>Covers the screen in black, in one of five patterns.</summary>
public class FadeBlackTransition : UiTransition
{
    const string LinearProgress = "_LinearProgress";
    const string RadialProgress = "_RadialProgress";
    const string FadeProgress = "_FadeProgress";
    const string Center = "_Center";
    const string Direction = "_Direction";
    const string Gradient = "_Gradient";
    const string FocusProgress = "_FocusProgress";

    /// <summary>Fills the screen; its material draws the pattern.</summary>
    public Image fadeImage = null!;

    public override bool InProgress { get; protected set; }

    public override bool IsShow { get; protected set; }

    Material Cover => fadeImage.Material!;

    protected override void OnCreated()
    {
        // Works on a copy so that the values set here do not change the assigned material, which
        // must exist by now.
        fadeImage.Material = Cover.Copy();
        IsShow = false;
    }

    public override void Init() { }

    public override void Activate() { }

    public override void Deactivate() { }

    public override void Show(TransitionSettings? settings, Action? onFinished)
    {
        if (!IsShow)
            FinishLast();
        // Read anew, since anything run by FinishLast, such as a caller's callback, could have
        // changed IsShow.
        if (IsShow)
        {
            Finish(onFinished);
            return;
        }

        IsShow = true;
        InProgress = true;
        Prepare(settings ??= new TransitionSettings());
        fadeImage.Enabled = true;
        Run(Fade(settings, isShow: true), () => Finish(onFinished));
    }

    public override void Hide(TransitionSettings? settings, Action? onFinished)
    {
        if (IsShow)
            FinishLast();
        if (!IsShow)
        {
            Finish(onFinished);
            return;
        }

        IsShow = false;
        Prepare(settings ??= new TransitionSettings());
        // The state is reset before the caller's callback, so a Show started from that callback is
        // not undone by this cleanup.
        Run(Fade(settings, isShow: false), () =>
        {
            InProgress = false;
            fadeImage.Enabled = false;
            onFinished?.Invoke();
        });
    }

    /// <summary>Sets the centre of the clock and focus patterns, in fractions of the screen.</summary>
    public void SetCenter(Vector2 point) => Cover.Values.Set(Center, point);

    /// <summary>How soft the edge of the pattern is.</summary>
    public void SetGradient(float gradient) => Cover.Values.Set(Gradient, gradient);

    void Prepare(TransitionSettings settings)
    {
        var values = Cover.Values;
        values.Set(LinearProgress, Vector2.One);
        // Each progress goes to its covered value of 1, and Fade then moves only the chosen one.
        // Without this, a Clock hide would leave _RadialProgress at 0 during a later Focus show.
        foreach (var progress in (string[])[RadialProgress, FadeProgress, FocusProgress])
            values.Set(progress, 1f);
        values.Set(Direction, (float)settings.direction);
    }

    /// <summary>
    /// Only one component moves: Vertical runs from (1, 0) to (1, 1), so y grows, and Horizontal
    /// from (0, 1) to (1, 1), so x grows. The others take x from 0 to 1, and an unlisted type gets
    /// the plain fade.
    /// </summary>
    Tween Fade(TransitionSettings settings, bool isShow) => settings.type switch
    {
        TransitionType.Vertical => Fade(LinearProgress, Vector4.UnitX, new Vector4(1, 1, 0, 0), settings.time, isShow),
        TransitionType.Horizontal => Fade(LinearProgress, Vector4.UnitY, new Vector4(1, 1, 0, 0), settings.time, isShow),
        TransitionType.Clock => Fade(RadialProgress, Vector4.Zero, Vector4.UnitX, settings.time, isShow),
        TransitionType.Focus => Fade(FocusProgress, Vector4.Zero, Vector4.UnitX, settings.time, isShow),
        _ => Fade(FadeProgress, Vector4.Zero, Vector4.UnitX, settings.time, isShow),
    };

    Tween<Vector4> Fade(string progress, Vector4 open, Vector4 covered, float time, bool isShow)
    {
        // Prepare has just left the progress at covered, so a Show must first put it back to open
        // to have a distance to travel.
        Cover.Values.Set(progress, isShow ? open : covered);
        return Cover.VectorTo(progress, isShow ? covered : open, time);
    }
}
