using Engine;
using Engine.Drawing;
using Engine.Tweens;

namespace Modules.Story;

/// <summary>A pile of cards: the top one swings in, the others fade in beneath it. Not used by the game.</summary>
public class CardPack : Component
{
    const float CardDuration = 0.3f;
    const float CardDelay = 0.2f;
    const float LineDuration = 0.2f;
    const float LineDrop = 10;
    const float FadeDuration = 0.6f;

    public Image? lineImage;

    [Stored] List<CardObject> cardObjects = [];

    public List<CardObject> CardObjects => cardObjects;

    public Sequence Show()
    {
        var sequence = new Sequence().Append(cardObjects.LastOrDefault()?.Show(CardDuration, CardDelay));
        if (lineImage is null)
            return sequence;

        var line = lineImage.Transform;
        return sequence
            .Append(lineImage.FadeTo(0, LineDuration).AsStart())
            .Join(line.LocalMoveYTo(line.LocalPosition.Y + LineDrop, LineDuration).AsStart());
    }

    public Sequence ShowFade()
    {
        var sequence = new Sequence();
        foreach (var card in cardObjects.SkipLast(1))
            sequence.Join(card.ShowFade(FadeDuration));
        return sequence;
    }
}
