using Engine;
using Engine.Drawing;
using Engine.Localization;
using Engine.Text;
using Engine.Touch;
using Quenlith;
using Quenlith.Kit;

namespace Desktop.Services;

/// <summary>
/// A system dialog with up to three buttons. As on a phone it covers the whole game, captures the back key and works while the
/// game's own input is locked. A second tap on the button that has opened it answers nothing.
/// </summary>
sealed class Dialog : UiControl, ITextReceiver
{
    const float Width = 900;
    const float TextWidth = 780;

    static readonly Color dimming = new(0.13f, 0.05f, 0.12f, 0.7f);

    /// <summary>What the back key does; null if it does nothing.</summary>
    Action? cancel;

    bool isAnswered;

    /// <summary>The first answer is the preferred one.</summary>
    internal static void Show(string title, string message, IEnumerable<(string Label, Action Chosen)> answers, Action? cancel)
    {
        var dialog = Roots.Add<Dialog>("PlatformDialog");
        dialog.Owner.SetActive(false);
        dialog.Owner.MakePersistent();
        dialog.Owner.Add<ModalDialog>();
        dialog.cancel = cancel;
        dialog.AddArea("dimming", dimming).Stretched().CatchingTouches().Fading(dialog);

        var panel = dialog.AddRaised("Interface/panel", Width, 0).Stacked(20, new Border(0, 70, 0, 80)).Popping(dialog);
        panel.Owner.Add<TouchDelay>();
        panel.AddText("", TextSize.Title).ShrinkToFit(TextSize.Body).Sized(TextWidth, 100).Text = title;
        panel.AddText("", TextSize.Body).ShrinkToFit(TextSize.Small).Sized(TextWidth, 320).Text = message;
        foreach (var (index, answer) in answers.Index())
            dialog.AddAnswer(panel, answer.Label, index == 0 ? ButtonColor.Green : ButtonColor.Cream, answer.Chosen);

        dialog.Initialize(null, new UiControlCallbacksInfo { afterHideCallback = _ => dialog.Owner.Destroy() });
        dialog.Show();
        Keys.Receiver = dialog;
    }

    /// <summary>Asks for yes or no, and reports exactly once. The back key is a no.</summary>
    internal static void Confirm(string title, string message, string yesLabel, Action<bool> answered) =>
        Show(title, message, [(yesLabel, () => answered(true)), (Texts.Find("platform.cancel")!, () => answered(false))], () => answered(false));

    public void OnKey(Key key)
    {
        if (key == Key.Escape && cancel is not null)
            Answer(cancel);
    }

    public void OnTyped(string text) { }

    public void OnTypingEnded() { }

    /// <summary>Takes the keyboard focus back, which a touch outside the game's picture clears.</summary>
    protected override void OnFrame(float deltaTime) => Keys.Receiver ??= this;

    void AddAnswer(Image panel, string text, ButtonColor color, Action chosen)
    {
        var button = panel.AddButton(color, "", 560);
        button.Owner.FindInChildren<Label>(withInactive: true)!.Text = text;
        button.Clicked += () => Answer(chosen);
    }

    void Answer(Action chosen)
    {
        if (isAnswered)
            return;

        isAnswered = true;
        AudioManager.PlayIfNamed(Sounds.Click);
        Hide();
        chosen();
    }
}
