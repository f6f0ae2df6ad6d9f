using Engine.Text;

namespace Modules.Story;

/// <summary>A written message. Its text may be a term of the game's texts.</summary>
public class TextMessageItem : MessageItem
{
    public Label messageLabel = null!;

    public override void SetMessage(PhoneMessageSettings settings, object message)
    {
        base.SetMessage(settings, message);
        messageLabel.Color = settings.MessageTextColor;
    }

    public override void SetContent(object content)
    {
        var text = (string)content;
        messageLabel.Text = Engine.Localization.Texts.Find(text) ?? text;
        messageBubbleImage.RectTransform.Size = messageLabel.FitToText(minMessageBubbleImageValue, maxMessageBubbleImageValue);
    }
}
