using Quenlith;

namespace Modules.Story;

/// <summary>Lets the answers below it in when their question has been typed, and touches when they have been seen.</summary>
public sealed class AnswerGate : TouchDelay
{
    bool isOpen;
    bool wasLive;

    /// <summary>Raised when the answers take touches for the first time since <see cref="Open"/>.</summary>
    public event Action? Opened;

    protected override bool IsSeen => isOpen;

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
        wasLive = false;
        Group.Alpha = 1;
        foreach (var answer in answers)
            if (answer.IsShow)
                answer.Appear();
    }

    protected override void OnFrame(float deltaTime)
    {
        base.OnFrame(deltaTime);
        if (wasLive || !IsLive)
            return;

        wasLive = true;
        Opened?.Invoke();
    }
}
