/*
 * Watches the board's explosion mode and closes itself once that has finished and the turn has
 * settled. Enabling finds the board and subscribes; ActivateSkipButton later lets the player tap
 * and shows a speech bubble. Hiding by either route ends in Hide, which unsubscribes, stops the
 * explosion mode and puts away the label, bubble and moneybox.
 */
using System.Numerics;
using Engine;
using Engine.Localization;
using Engine.Tweens;
using Modules.Match3;
using Modules.Story;

namespace Quenlith.Match3;

/// <summary>Lies over the board while the last moves fire as boosters. It hides when they are spent; a tap ends them sooner.</summary>
public class Match3SkipPopup : UiSkippingPopup
{
    const string SkipLocalizeTerm = "ui.shared.skip";
    const float LightGrey = 239 / 255f;

    public static readonly Color ExplosionButtonLabelColorStart = new(LightGrey, LightGrey, LightGrey);
    /// <summary>
    /// Derived from the start colour, so it must stay below it. Only the alpha differs, which keeps
    /// the grey unchanged during the fade.
    /// </summary>
    public static readonly Color ExplosionButtonLabelColorEnd = ExplosionButtonLabelColorStart.WithAlpha(0);

    public float fadeDuration = 0.3f;
    public Bubble bubble = null!;
    public MoneyboxFilling moneybox = null!;
    public Vector2 bubbleAnchorPosition = new(200, -550);

    Tween? explosionButtonSequence;
    /// <summary>
    /// Kept from OnEnabled so that unsubscribing reaches the same board that was subscribed to.
    /// </summary>
    Board? board;

    public override void ActivateSkipButton()
    {
        base.ActivateSkipButton();
        closeButton!.Enabled = true;
        FadeLabel(ExplosionButtonLabelColorStart);
        ShowBubble();
    }

    public override void Hide(bool immediately, float delay)
    {
        // Comes before the explosion mode is disabled, so that a finish event raised by that can't
        // lead back into Hide.
        StopListening();
        closeButton!.Enabled = false;
        FadeLabel(ExplosionButtonLabelColorEnd);
        if (board.IsAlive())
            board.DisableExplosionMode();
        bubble.Hide();
        moneybox.Finish();
        base.Hide(immediately, delay);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Without a running match the board stays null, nothing is subscribed, and the popup
        // doesn't hide by itself.
        board = Match3Manager.InstanceIfExist?.Board;
        board?.ExplosionManager.OnExplosionModeFinished += HideIfSettled;
    }

    protected override void OnDisabled()
    {
        StopListening();
        base.OnDisabled();
    }

    /// <summary>
    /// Runs from both Hide and OnDisabled; removing a handler that is already gone does nothing.
    /// The board may have been destroyed by then, hence the check.
    /// </summary>
    void StopListening()
    {
        if (board.IsAlive())
            board.ExplosionManager.OnExplosionModeFinished -= HideIfSettled;
    }

    /// <summary>Called in every frame without a booster to fire. The last blast's pieces still fall then, and may match.</summary>
    void HideIfSettled()
    {
        // While a turn is in progress this does nothing and leaves the decision to a later call.
        if (board is { IsTurnInProgress: false })
            Hide();
    }

    void FadeLabel(Color color)
    {
        // Completing the old fade first puts the label at that fade's final colour, so two fades
        // never pull at it together.
        explosionButtonSequence?.Kill(complete: true);
        explosionButtonSequence = label?.ColorTo(color, fadeDuration);
    }

    /// <summary>
    /// The line is built anew at each showing, so it uses the language and anchor position of that
    /// moment.
    /// </summary>
    void ShowBubble()
    {
        var line = new BubbleData
        {
            anchorPosition = bubbleAnchorPosition,
            replicaType = ReplicaType.Direct,
            tailAnchorType = BubbleTailAnchorType.TopLeft,
            bubbleAppearType = BubbleAppearType.Standart,
            bubbleDisappearType = BubbleDisappearType.Standart,
        };
        line.AuthorNames.SetString(Cast.Mara.Name, Language.English);
        line.Replics.SetString(Texts.Find(SkipLocalizeTerm), StoryLocalizationManager.CurrentLanguage);
        bubble.Owner.SetActive(true);
        bubble.UpdateData(line);
        bubble.Show();
    }
}
