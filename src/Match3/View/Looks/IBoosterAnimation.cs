using System.Numerics;

namespace Modules.Match3;

/// <summary>The animation of a tool over its target cell.</summary>
public interface IBoosterAnimation
{
    void Initialize(Vector3 position);

    /// <summary>Starts the stroke, which calls the action when it lands; false when it cannot start.</summary>
    bool Hit(Action hitAction);
}
