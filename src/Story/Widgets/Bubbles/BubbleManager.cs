using Engine;

namespace Modules.Story;

/// <summary>Shows the lines of a story: one bubble is reused for all of them, except phone lines, which get one each.</summary>
public class BubbleManager : Component
{
    readonly List<Bubble> phoneBubbles = [];

    public Bubble bubbleTemplate = null!;
    public Bubble phoneBubbleTemplate = null!;

    IBubblePlacement? bubblePlacement;
    Bubble? bubble;

    public void Initialize(IBubblePlacement? bubblePlacement) => this.bubblePlacement = bubblePlacement;

    /// <summary>A line without a text in the story language changes nothing.</summary>
    public void ShowBubble(BubbleData bubbleData)
    {
        if (bubbleData.Replics.Current == "")
            return;

        var shown = bubbleData.replicaType == ReplicaType.Phone ? AddPhoneBubble(bubbleData) : ShowOrdinaryBubble(bubbleData);
        bubblePlacement?.BubblePlace(shown);
    }

    /// <param name="withClear">Whether the bubbles are destroyed too.</param>
    public void ForceHideBubble(bool withClear)
    {
        foreach (var shown in phoneBubbles.Prepend(bubble).Where(shown => shown.IsAlive()))
        {
            shown!.Hide();
            if (withClear)
                shown.Owner.Destroy();
        }

        if (!withClear)
            return;

        bubble = null;
        phoneBubbles.Clear();
    }

    Bubble AddPhoneBubble(BubbleData data)
    {
        var message = Create(phoneBubbleTemplate);
        message.UpdateData(data);
        bubblePlacement?.UpdateCaruselBubbleTransform(message);
        phoneBubbles.Add(message);
        return message;
    }

    Bubble ShowOrdinaryBubble(BubbleData data)
    {
        if (!bubble.IsAlive())
            bubble = Create(bubbleTemplate);
        bubble.UpdateData(data);
        bubble.Show();
        return bubble;
    }

    Bubble Create(Bubble template)
    {
        var created = template.Instantiate(Transform);
        bubblePlacement?.UpdateBubbleTransform(created);
        return created;
    }
}
