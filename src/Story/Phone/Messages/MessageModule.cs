/*
 * Lays out the phone's messages as a column in a scroll view and opens the panel by moving its
 * anchors. AddMessage picks the side by sender, and Add creates the item, places it under the
 * earlier ones and makes the content taller. The content's height alone tells where the next item
 * goes, so ResetContent must run before the first message and after each clear.
 */
using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Engine.Tweens;

namespace Modules.Story;

/// <summary>The phone's conversation. Whoever speaks first after it was cleared is on the input side, all others on the output side.</summary>
public class MessageModule : Component
{
    const float AppearSeconds = 0.1f;

    readonly List<MessageItem> messageItems = [];

    public PhoneAnswerPanel answerPanel = null!;

    /// <summary>Its content stretches across its width and is anchored at the top.</summary>
    public ScrollView messageScroll = null!;

    public Label companionNameLabel = null!;
    public Transform? fakeMessageTransform;
    public PhoneMessageSettings inputMessageSettings = null!;
    public PhoneMessageSettings outputMessageSettings = null!;
    public Border scrollPadding;
    public float itemSpacing;

    /// <summary>The anchors to which the module opens.</summary>
    public Vector2 endMinAnchor;
    public Vector2 endMaxAnchor;

    public float stretchDuration;
    public AnimationCurve? animationCurve;

    string mainCharacterName = "";

    public PhoneAnswerPanel AnswerPanel => answerPanel;

    public RectTransform RectTransform => Get<RectTransform>();

    RectTransform Content => messageScroll.content!;

    public Sequence ShowMessageView(string companionName)
    {
        companionNameLabel.Text = companionName;
        // Both anchors move together, and the caller can chain further steps to the returned
        // sequence.
        return StoryTweens.NewSequence()
            .Append(RectTransform.AnchorMinTo(endMinAnchor, stretchDuration))
            .Join(RectTransform.AnchorMaxTo(endMaxAnchor, stretchDuration))
            .Ease(animationCurve);
    }

    public void SetVisible(bool isVisible) => Owner.SetActive(isVisible);

    public void AddMessage(MessageInfo info)
    {
        if (mainCharacterName == "")
            mainCharacterName = info.CharacterName;

        if (info.CharacterName == mainCharacterName)
            InputMessage(info);
        else
            OutputMessage(info);
    }

    /// <summary>
    /// The scroll waits until the item has grown, 0.2 seconds in all; OutputMessage does both at
    /// once in 0.1.
    /// </summary>
    public void InputMessage(MessageInfo info) => Add(info, inputMessageSettings).Append(ScrollToEnd());

    public void OutputMessage(MessageInfo info) => Add(info, outputMessageSettings).Join(ScrollToEnd());

    public void ClearMessage()
    {
        messageItems.ForEach(item => item.Owner.Destroy());
        messageItems.Clear();
        mainCharacterName = "";
        ResetContent();
    }

    protected override void OnCreated()
    {
        answerPanel.Owner.SetActive(false);
        fakeMessageTransform?.Owner.SetActive(false);
        ResetContent();
    }

    void ResetContent()
    {
        // The width is relative to the parent, so paddings of 20 left and 10 right make it 30
        // narrower. The height starts as the bottom padding alone.
        Content.SizeDelta = new Vector2(-scrollPadding.Left - scrollPadding.Right, scrollPadding.Bottom);
        Content.AnchoredPosition = new Vector2((scrollPadding.Left - scrollPadding.Right) / 2, 0);
    }

    /// <summary>Returns the sequence that scales the new item up.</summary>
    Sequence Add(MessageInfo info, PhoneMessageSettings settings)
    {
        var item = PhoneMessageFactory.Create(info.MessageType)!;
        item.Transform.SetParent(Content.Transform, keepWorldPlacement: false);
        // Comes before the size is read below, since an item may fit its size to its content.
        item.SetMessage(settings, info.MessageObject);
        messageItems.Add(item);

        // With paddings of 10 above and 8 below and a spacing of 5, the first item starts at 8 - 8
        // + 10 = 10. If it is 40 high, the content grows to 53, and the next starts at 53 - 8 + 10
        // = 55.
        var top = Content.Size.Y - scrollPadding.Bottom + scrollPadding.Top;
        // Negative because Y grows upwards and SetMessage has anchored the item by its top edge.
        item.CachedRectTransform.AnchoredPosition = new Vector2(0, -top);
        Content.Size += new Vector2(0, item.CachedRectTransform.Size.Y + itemSpacing);
        return StoryTweens.NewSequence().Append(item.Transform.ScaleTo(0, AppearSeconds).AsStart());
    }

    Tween<Vector2> ScrollToEnd() => messageScroll.ScrollTo(Vector2.Zero, AppearSeconds);
}
