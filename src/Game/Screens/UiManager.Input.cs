using Quenlith.Tutorial;

namespace Quenlith;

/// <summary>Who has closed the input, and the back key.</summary>
public partial class UiManager
{
    /// <summary>All that want the interface closed now.</summary>
    readonly List<object> inputSenders = [];

    public bool IsEnableInput
    {
        get;
        private set
        {
            if (field == value)
                return;

            field = value;
            eventSystem.Enabled = value;
        }
    } = true;

    /// <summary>
    /// Closes or opens input. The interface stays closed as long as any sender wants it; for gestures the last call decides.
    /// </summary>
    public void SetInput(bool isEnable, object sender, InputType inputType)
    {
        if (inputType.HasFlag(InputType.EngineInput))
        {
            if (isEnable)
                inputSenders.Remove(sender);
            else if (!inputSenders.Contains(sender))
                inputSenders.Add(sender);
            IsEnableInput = inputSenders.Count == 0;
        }

        if (inputType.HasFlag(InputType.GestureInput))
            touchManager.Owner.SetActive(isEnable);
    }

    /// <summary>Closes what is on top, if it can be closed now. Players who are still being shown the way can't leave it.</summary>
    public void ClickEscapeButton()
    {
        var tutorials = UiTutorialManager.Instance;
        if (tutorials.IsTutorialActive || !tutorials.IsTutorialComplete(TutorialKeys.AnswerChoiceTutorialKey))
            return;

        if (scenesSequence.LastOrDefault() is IClosable top and UiControl { IsAnimating: false } && IsEnableInput)
            top.Close(false);
    }
}
