using System.Numerics;
using Engine.Drawing;
using Engine.Interface;

namespace Modules.Story;

/// <summary>One message of the phone's conversation, anchored to its sender's side.</summary>
public class MessageItem : FactoryProduct<MessageItem>
{
    public Image messageBubbleImage = null!;

    /// <summary>The range of the content's width.</summary>
    public float minMessageBubbleImageValue;
    public float maxMessageBubbleImageValue;

    public RectTransform CachedRectTransform => Get<RectTransform>();

    public virtual void SetMessage(PhoneMessageSettings settings, object message)
    {
        var side = settings.SideType == SideType.Right ? 1 : 0;
        messageBubbleImage.Sprite = settings.MessageSprite;
        CachedRectTransform.SetCustomAnchor(side, 1);
        CachedRectTransform.Pivot = new Vector2(side, 1);
        SetContent(message);
    }

    public virtual void SetContent(object content) { }
}
