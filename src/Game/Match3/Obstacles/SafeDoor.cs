using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Tweens;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>Swings the door of a safe between its two pictures. The safe shows the open one for as long as the door moves.</summary>
sealed class SafeDoor : Component
{
    const int OpenHealth = 1;
    const float SwingSeconds = 0.26f;

    /// <summary>The open door is seen from behind, left of its hinge.</summary>
    static readonly Vector3 openScale = new(-0.18f, 1.18f, 1);

    static readonly Vector3 hinge = new(-44, 0, -0.01f);

    public Protection safe = null!;
    public SpriteRenderer door = null!;

    bool? isShownOpen;
    Tween? swing;

    VisualComponent View => safe.VisualComponent;

    /// <summary>Gives the template of a layer a door, and returns the template.</summary>
    internal static SceneObject AddTo(SceneObject layer)
    {
        var safeDoor = layer.Add<SafeDoor>();
        safeDoor.safe = layer.Get<Protection>();
        safeDoor.door = safeDoor.View.VisualRoot.Owner.AddChild("Door").Add<SpriteRenderer>();
        safeDoor.door.Sprite = Sprite.Named("Obstacles/safeDoor");
        safeDoor.door.Transform.LocalPosition = hinge;
        safeDoor.door.Enabled = false;
        return layer;
    }

    protected override void OnEnabled() => View.Updated += FollowHealth;

    protected override void OnDisabled()
    {
        View.Updated -= FollowHealth;
        swing?.Kill();
    }

    void FollowHealth()
    {
        var isOpen = safe.Health == OpenHealth;
        if (isShownOpen == !isOpen)
            Swing(isOpen);
        isShownOpen = isOpen;
    }

    void Swing(bool opens)
    {
        View.Sprite.Sprite = VisualSettings.For(ProtectionType.Safe).GetSprite(ObjectColor.None, OpenHealth);
        door.SortingLayer = View.Sprite.SortingLayer;
        door.SortingOrder = View.Sprite.SortingOrder;
        door.Transform.LocalScale = opens ? Vector3.One : openScale;
        door.Enabled = true;

        swing?.Kill();
        swing = new Sequence()
            .Append(door.Transform.ScaleTo(opens ? openScale : Vector3.One, SwingSeconds).Ease(Ease.InQuad))
            .Call(FinishSwing);
        Match3TweenManager.AddTween(swing, Owner.Scene);
    }

    void FinishSwing()
    {
        door.Enabled = false;
        safe.UpdateView();
        if (safe.Health != OpenHealth)
            View.Bounce();
    }
}
