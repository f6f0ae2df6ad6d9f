namespace Modules.Story;

/// <summary>The screen that bubbles are drawn on.</summary>
public interface IBubblePlacement
{
    /// <summary>Puts a new bubble on the layer of the bubbles.</summary>
    void UpdateBubbleTransform(Bubble bubble);

    /// <summary>Hands a phone bubble to the list of messages.</summary>
    void UpdateCaruselBubbleTransform(Bubble bubble);

    /// <summary>A bubble has been shown; the screen may place its own markers by it.</summary>
    void BubblePlace(Bubble bubble);
}
