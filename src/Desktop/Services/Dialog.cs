using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Touch;
using Quenlith.Kit;
using Quenlith.Services;

namespace Desktop.Services;

/// <summary>A question over everything else, with up to three answers.</summary>
sealed class Dialog : Component
{
    bool isCancelable;

    internal static void Show(string title, string message, bool isCancelable, string?[] labels, NativeProxyCallback?[] callbacks)
    {
        var canvas = new SceneObject("dialog").Add<Canvas>();
        var dialog = canvas.Add<Dialog>();
        dialog.isCancelable = isCancelable;
        canvas.AddArea("shade", new Color(0.2f, 0.05f, 0.15f, 0.6f)).Filling().CatchingTouches();

        var panel = canvas.AddRaised("Interface/popupFrame", 900, 560 + 160 * labels.Count(label => label is not null));
        panel.AddText("", 58).Shrinking(30).HungAt(0.5f, 1).Sized(780, 100).At(0, -100).Text = title;
        panel.AddText("", 44).Shrinking(24).HungAt(0.5f, 1).Sized(760, 240).At(0, -290).Text = message;
        var y = 150f;
        for (var i = labels.Length - 1; i >= 0; i--)
            if (labels[i] is { } label)
            {
                var callback = callbacks[i];
                dialog.AddAnswer(panel, label, i == 0, y).Clicked += () => callback?.OnCallback();
                y += 160;
            }
    }

    protected override void OnFrame(float deltaTime)
    {
        if (isCancelable && Keys.WentDown(Key.Escape))
            Owner.Destroy();
    }

    Button AddAnswer(Image panel, string text, bool isPositive, float y)
    {
        var button = panel.AddButton(isPositive ? ButtonColor.Raspberry : ButtonColor.Cream, "", 640).HungAt(0.5f, 0).At(0, y);
        button.Owner.FindInChildren<Engine.Text.Label>(withInactive: true)!.Text = text;
        button.Clicked += () => Owner.Destroy();
        return button;
    }
}
