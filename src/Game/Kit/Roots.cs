using Engine;
using Engine.Drawing;

namespace Quenlith.Kit;

/// <summary>Builds the root of an interface scene: a canvas with the scene's main control.</summary>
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
