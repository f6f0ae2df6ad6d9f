using Engine;
using Engine.Drawing;
using Engine.Text;
using Quenlith;
using Quenlith.Kit;
using Quenlith.Services;

namespace Desktop.Services;

/// <summary>A question of the platform with up to three answers. It looks as the game's own popups do.</summary>
sealed class Dialog : BasePopup, IClosable
{
    const string SceneName = "PlatformDialog";

    bool isCancelable;

    internal static void Show(string title, string message, bool isCancelable, string?[] labels, NativeProxyCallback?[] callbacks)
    {
        Scenes.Register(SceneName, () =>
        {
            var (dialog, panel) = Popups.Add<Dialog>("", hasCross: isCancelable);
            dialog.isCancelable = isCancelable;
            panel.Owner.FindInChildren<Label>(withInactive: true)!.Text = title;
            panel.AddText("", 50).ShrinkToFit(28).Sized(720, 230).Text = message;
            for (var i = 0; i < labels.Length; i++)
                if (labels[i] is { } label)
                    dialog.AddAnswer(panel, label, i == 0 ? ButtonColor.Raspberry : ButtonColor.Cream, callbacks[i]);
        });
        UiManager.Instance.ShowPopup(SceneName);
    }

    public void Close(bool immediately)
    {
        if (isCancelable)
            Quit(immediately);
    }

    void AddAnswer(Image panel, string text, ButtonColor color, NativeProxyCallback? callback)
    {
        var button = panel.AddButton(color, "", 560);
        button.Owner.FindInChildren<Label>(withInactive: true)!.Text = text;
        button.Clicked += () =>
        {
            AudioManager.PlayIfNamed(Sounds.Click);
            Hide();
            callback?.OnCallback();
        };
    }
}
