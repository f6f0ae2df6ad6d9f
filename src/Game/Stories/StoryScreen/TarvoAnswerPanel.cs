using Modules.Story;
using Quenlith.Kit;

namespace Quenlith.Story;

/// <summary>The game's answer panel: before a priced answer is reported, its stars fly from the counter to its button.</summary>
public class TarvoAnswerPanel : AnswerPanel
{
    bool isOptionSelected;

    public override void Show()
    {
        base.Show();
        if (HasAnswers)
            StoryAnalytics.SendChoiceShown();
    }

    public override void OnOptionSelected(string? link, int selectionIndex, int price)
    {
        if (isOptionSelected)
            return;

        var statistics = StatisticsManager.Instance;
        if (selectionIndex == GameplayController.NoAnswer)
        {
            statistics.MaxSeenStateCount++;
            base.OnOptionSelected(link, selectionIndex, price);
            return;
        }

        AudioManager.PlayIfNamed(Sounds.Click);
        statistics.CreditWonStars();
        StoryAnalytics.SendChoiceSelected(selectionIndex, price);
        var button = optionButtons[selectionIndex];
        if (price == 0 || button.WasChosen || statistics.SoftCurrency < price)
            base.OnOptionSelected(link, selectionIndex, price);
        else
            ShowPayment(button, price, () => base.OnOptionSelected(link, selectionIndex, price));
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        SetPaying(false);
    }

    void ShowPayment(AnswerButton button, int price, Action paid)
    {
        SetPaying(true);
        StoryGameScreen.Active!.StarFly(button.StarTransform, price, () =>
        {
            AudioManager.PlayIfNamed(Sounds.Purchase);
            button.PlaySpendStars(() =>
            {
                SetPaying(false);
                paid();
            });
        });
    }

    void SetPaying(bool isPaying)
    {
        isOptionSelected = isPaying;
        UiManager.InstanceIfExist?.SetInput(!isPaying, this, InputType.EngineInput);
    }
}
