using System.Numerics;
using Engine;
using Engine.Drawing;

namespace Modules.Story;

/// <summary>A photo in the conversation. It owns the photo's texture.</summary>
public class PhotoMessageItem : MessageItem
{
    public Image photoImage = null!;

    /// <summary>How much larger the bubble is than the photo.</summary>
    public float padding = 60;

    public override void SetContent(object content)
    {
        var photo = (Texture)content;
        ReleasePhoto();
        photoImage.Sprite = new Sprite(photo);

        var width = Math.Clamp(photo.Size.X, minMessageBubbleImageValue, maxMessageBubbleImageValue);
        photoImage.RectTransform.Size = photo.Size * (width / photo.Size.X);
        messageBubbleImage.RectTransform.Size = photoImage.RectTransform.Size + new Vector2(padding);
    }

    protected override void OnDestroyed()
    {
        ReleasePhoto();
        base.OnDestroyed();
    }

    void ReleasePhoto() => photoImage.Sprite?.Texture.Destroy();
}
