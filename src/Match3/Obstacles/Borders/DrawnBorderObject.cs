using Modules.Match3.Blueprints;

namespace Modules.Match3;

/// <summary>A border object that a <see cref="VisualComponent"/> draws. It always looks the same: it has no colour and no health to show.</summary>
public abstract class DrawnBorderObject : BorderObject, IMatch3Entity
{
    public VisualComponent visualComponent = null!;

    public int Health => 1;
    public ObjectColor Color => ObjectColor.None;
    public bool IsEnabledIdleVfx => false;
    public Direction Gravitation => Direction.None;

    protected BorderObjectBlueprint Blueprint { get; set; } = null!;

    public void SetHealth(int value, IEntityLocker? bonusLockIgnore) { }

    public void ChangeHealthBy(int changeBy, IEntityLocker? bonusLockIgnore) { }

    public void UpdateView() => visualComponent.UpdateView(Blueprint.Visual, false);
}
