using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Touch;
using Modules.Match3;
using Quenlith.Kit;

namespace Quenlith.Match3.Fading;

/// <summary>An invisible rectangle that blocks touches on the interface and the board below it.</summary>
[Requires(typeof(Image), typeof(PressGesture))]
public sealed class FadeTouchCatchElement : Component
{
    public event Action? OnTouched;

    public void ActivAtPosition(Vector2 pos, Vector2 size)
    {
        this.Sized(size.X, size.Y).At(pos.X, pos.Y);
        Owner.SetActive(true);
    }

    public void Disactive() => Owner.SetActive(false);

    protected override void OnCreated()
    {
        Owner.Layer = DefaultTargetCollector.InterfaceLayer;
        Get<Image>().Color = Color.Clear;
        Get<PressGesture>().Pressed += _ => OnTouched?.Invoke();
    }
}
