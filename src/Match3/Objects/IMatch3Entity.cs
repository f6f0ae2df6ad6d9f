using Engine;

namespace Modules.Match3;

/// <summary>What a <see cref="VisualComponent"/> needs to know of the thing that it draws.</summary>
public interface IMatch3Entity
{
    int Health { get; }

    ObjectColor Color { get; }

    /// <summary>Whether its idle effects may play.</summary>
    bool IsEnabledIdleVfx { get; }

    /// <summary>The direction in which it falls; None if it never falls.</summary>
    Direction Gravitation { get; }

    Transform Transform { get; }

    /// <summary>Sets the health. Hits that follow from the change ignore the bonus lock of <paramref name="bonusLockIgnore"/>.</summary>
    void SetHealth(int value, IEntityLocker? bonusLockIgnore);

    void ChangeHealthBy(int changeBy, IEntityLocker? bonusLockIgnore);

    void UpdateView();
}
