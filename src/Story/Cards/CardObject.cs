using Engine;
using Engine.Drawing;
using Engine.Text;
using Engine.Tweens;

namespace Modules.Story;

/// <summary>A card with a header and a description, which swings into view.</summary>
public class CardObject : Component
{
    const float StartAngle = 30;

    public Image cardImage = null!;
    public Label headerLabel = null!;
    public Label descriptionLabel = null!;

    public Sequence Show(float duration, float delay) => new Sequence()
        .Append(ShowFade(duration))
        .Join(headerLabel.FadeTo(0, duration).AsStart())
        .Join(descriptionLabel.FadeTo(0, duration).AsStart())
        .Join(cardImage.Transform.LocalRotateTo(StartAngle, duration).AsStart())
        .Delayed(delay);

    public Tween ShowFade(float duration) => cardImage.FadeTo(0, duration).AsStart();

    /// <summary>Does nothing: a card keeps the description that it was built with.</summary>
    public virtual void UpdateDescription(string description) { }
}
