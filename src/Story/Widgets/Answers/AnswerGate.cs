using Engine;
using Engine.Drawing;
using Engine.Touch;

namespace Modules.Story;

/// <summary>
/// Lets the answers below it in when their question has been typed, and touches half a second later: a reader who taps her way through
/// the lines would otherwise pick one unseen, and pay for it.
/// </summary>
[Requires(typeof(CanvasGroup))]
public sealed class AnswerGate : Component
{
    /// <summary>Seconds for which the answers must have been seen, with input open, before they take touches.</summary>
    public const float SeenSeconds = 0.5f;

    bool isOpen;
    bool wasOpened;
    float secondsSeen;

    /// <summary>Raised when the answers take touches for the first time since <see cref="Open"/>.</summary>
    public event Action? Opened;

    /// <summary>Whether the answers take touches.</summary>
    public bool IsLive => isOpen && Group.BlocksTouches;

    CanvasGroup Group => Get<CanvasGroup>();

    /// <summary>Takes no more touches. Answers that are shown may still fade out.</summary>
    public void Close()
    {
        isOpen = false;
        WaitAgain();
    }

    /// <summary>Hides the answers until <see cref="Open"/>.</summary>
    public void Hide() => Group.Alpha = 0;

    /// <summary>Shows the answers. The question must be there.</summary>
    public void Open(IEnumerable<AnswerButton> answers)
    {
        if (isOpen)
            return;

        isOpen = true;
        wasOpened = false;
        Group.Alpha = 1;
        foreach (var answer in answers)
            if (answer.IsShow)
                answer.Appear();
    }

    /// <summary>No answer takes a touch for another half second: one has been pressed and is still being decided.</summary>
    public void WaitAgain()
    {
        secondsSeen = 0;
        Group.BlocksTouches = false;
    }

    /// <summary>A popup that has just closed counts as well: its last touch may be repeated, and would hit what appears below.</summary>
    protected override void OnFrame(float deltaTime)
    {
        if (!isOpen || !InterfaceSwitch.IsOn)
        {
            WaitAgain();
            return;
        }

        secondsSeen += Time.RealDelta;
        Group.BlocksTouches = secondsSeen >= SeenSeconds;
        if (wasOpened || !Group.BlocksTouches)
            return;

        wasOpened = true;
        Opened?.Invoke();
    }
}
