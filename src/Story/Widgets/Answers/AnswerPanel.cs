using Engine.Interface;
using Quenlith;

namespace Modules.Story;

/// <summary>Offers a state's answers, or only a way to go on, and reports the reader's choice.</summary>
public class AnswerPanel : UiControl
{
    public AnswerButton nextButton = null!;

    /// <summary>Leaves a recap.</summary>
    public AnswerButton? skipButton;

    public List<AnswerButton> optionButtons = [];
    public AnswerButtonTweenSequence answerButtonTweenSequence = null!;

    /// <summary>Above the option buttons.</summary>
    public AnswerGate gate = null!;

    protected AnswerResult? result;

    /// <summary>Raised when a button has finished its press, before the choice is reported.</summary>
    public event Action? OnButtonClick;

    public AnswerButtonTweenSequence AnswerButtonTweenSequence => answerButtonTweenSequence;

    public RectTransform CachedRectTransfrom => Get<RectTransform>();

    /// <summary>Whether some answer shown since the last hide had a price still to be paid.</summary>
    public bool HasPriceAnswers { get; private set; }

    public bool HasAnswers { get; private set; }

    public AnswerButton NextButton => nextButton;

    public IReadOnlyList<AnswerButton> OptionButtons => optionButtons;

    /// <summary>
    /// Fills the panel and shows it, with the answers still hidden in their places. Those beyond its buttons are left out.
    /// </summary>
    public virtual void SetData(StateData data, AnswerResult actionResult)
    {
        result = actionResult;
        Owner.SetActive(true);

        var answers = data.bubbleData.Answers;
        HasAnswers = answers.Count > 0;
        foreach (var (index, button) in optionButtons.Index())
        {
            button.Owner.SetActive(index < answers.Count);
            button.SetActiveRaycastTarget(index < answers.Count);
            if (index < answers.Count)
                Fill(button, answers[index], index);
        }

        gate.Close();
        gate.Hide();
        nextButton.SetActiveRaycastTarget(!HasAnswers);
        if (!HasAnswers)
            nextButton.OnAnimationComplete = Reporting(data.defaultStateLink, GameplayController.NoAnswer, price: 0);
        Show();
    }

    public override void Hide()
    {
        answerButtonTweenSequence.StopAnimation();
        foreach (var button in optionButtons)
        {
            button.SetActiveRaycastTarget(false);
            button.Hide();
        }

        // Neither button may report a result of the finished state to the next one.
        nextButton.SetActiveRaycastTarget(false);
        skipButton?.Owner.SetActive(false);
        gate.Close();
        base.Hide();
        HasAnswers = false;
        HasPriceAnswers = false;
    }

    /// <summary>Lets the answers in, once their question is there.</summary>
    public void ShowAnswers()
    {
        if (HasAnswers)
            gate.Open(optionButtons);
    }

    public void ShowSkipButton(string? stateToSwitch)
    {
        skipButton!.Owner.SetActive(true);
        skipButton.SetActiveRaycastTarget(true);
        skipButton.OnAnimationComplete = Reporting(stateToSwitch, GameplayController.NoAnswer, price: 0) + (() => skipButton.Owner.SetActive(false));
    }

    public virtual void OnOptionSelected(string? link, int selectionIndex, int price) => result?.Invoke(price, selectionIndex, link);

    protected override void OnCreated()
    {
        skipButton?.Owner.SetActive(false);
        foreach (var button in optionButtons)
            button.Chosen += HoldAnswers;
    }

    /// <summary>While one answer is being decided, no other can be pressed.</summary>
    void HoldAnswers() => gate.WaitAgain();

    void Fill(AnswerButton button, AnswerData answer, int index)
    {
        button.WasChosen = answer.WasChosen;
        button.Price = answer.price;
        button.SetTexts(answer.Texts);
        button.OnAnimationComplete = Reporting(answer.stateLink, index, answer.price);
        button.Show();
        HasPriceAnswers |= answer.price > 0 && !answer.WasChosen;
        if (answer.isGoldenChoice)
            button.SetRichAnswer();
    }

    Action Reporting(string? link, int index, int price) => () =>
    {
        OnButtonClick?.Invoke();
        OnOptionSelected(link, index, price);
    };
}
