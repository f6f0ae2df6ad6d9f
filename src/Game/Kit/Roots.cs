using Engine;
using Engine.Drawing;

namespace Quenlith.Kit;

/// <summary>The one root that a scene of the interface has: a canvas with the control that the scene is about.</summary>
public static class Roots
{
    public static T Add<T>(string name) where T : UiControl, new()
    {
        var root = new SceneObject(name);
        root.Add<Canvas>();
        var control = root.Add<T>();
        control.isAnimatingIgnoreTimeScale = true;
        return control;
    }
}
