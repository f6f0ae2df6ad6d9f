using System.Numerics;
using Engine;
using Engine.Interface;
using Engine.Touch;

namespace Quenlith.Scenery;

/// <summary>
/// A scrolled row of things that hang. It is drawn in from the right once the player can see it, and brings what is tapped
/// beside the middle there.
/// </summary>
public sealed class WashingLine : Component, IPressReceiver
{
    /// <summary>How far it waits beyond its start, in parts of its length.</summary>
    const float Away = -0.4f;

    /// <summary>Heard at a tap on anything that hangs there.</summary>
    public string? tapSfxPath;

    ScrollView view = null!;
    bool isWaiting = true;

    static bool IsOutOfSight => ApplicationManager.Instance.IsLoading || UiManager.Instance.IsCovered;

    protected override void OnCreated() => view = Get<ScrollView>();

    protected override void OnFrame(float deltaTime)
    {
        if (!isWaiting)
            return;

        isWaiting = IsOutOfSight;
        view.NormalizedPosition = new Vector2(Away, 1);
        if (!isWaiting)
            view.Skip(0);
    }

    void IPressReceiver.OnPressed(Contact contact) => contact.Hit?.FindInParents<Dangling>()?.Knock(contact);

    void IPressReceiver.OnReleased(Contact contact)
    {
        if (contact.Below?.FindInParents<Dangling>() is not { } tapped)
            return;

        AudioManager.PlayIfNamed(tapSfxPath);
        view.SkipTo(tapped.Get<RectTransform>());
    }
}
