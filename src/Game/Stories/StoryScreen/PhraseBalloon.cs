using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Engine.Tweens;
using Quenlith.Kit;

namespace Quenlith.Story;

/// <summary>A speech balloon for use outside a story. It opens below its anchor, towards the middle of its parent. Not used by the game.</summary>
public class PhraseBalloon : Component
{
    /// <summary>From the balloon's sides to its pointer and its name.</summary>
    const float OFFSET_WIDTH = 30;

    const float TypingSeconds = 0.5f;

    public Canvas canvas = null!;
    public Label textLabel = null!;
    public Label nameLabel = null!;
    public RectTransform textSpriteTransform = null!;
    public RectTransform nameSpriteTransform = null!;
    public RectTransform pointSpriteTransform = null!;

    Tween? textTweener;

    public void SetText(string characterName, string text)
    {
        textTweener?.Kill();
        nameLabel.Text = characterName;
        textLabel.Text = text;
        nameLabel.Sized(nameLabel.PreferredWidth, nameLabel.Rect().Size.Y);
        textLabel.Sized(textLabel.Rect().Size.X, textLabel.PreferredHeight);
        nameSpriteTransform.Size = nameLabel.Rect().Size;
        textSpriteTransform.Size = textLabel.Rect().Size;
        Arrange(opensLeft: this.Rect().AnchorMax.X >= Anchor.Center.X);

        textLabel.Text = "";
        textTweener = textLabel.TypeTo(text, TypingSeconds);
    }

    public void SetAnchorPosition(Vector2 anchor) => this.Anchored(anchor).At(0, 0);

    public void SetCanvasVisible(bool isVisible) => canvas.Enabled = isVisible;

    void Arrange(bool opensLeft)
    {
        var direction = opensLeft ? -1 : 1;
        var pointer = pointSpriteTransform.Size;
        pointSpriteTransform.Anchored(opensLeft ? Anchor.TopRight : Anchor.TopLeft).At(direction * (pointer.X / 2 + OFFSET_WIDTH), pointer.Y / 2);
        nameSpriteTransform.Anchored(opensLeft ? Anchor.TopLeft : Anchor.TopRight).At(-direction * (nameSpriteTransform.Size.X / 2 + OFFSET_WIDTH), 0);
        this.At(direction * textSpriteTransform.Size.X / 2, -textSpriteTransform.Size.Y / 2);
    }
}
