using System.Numerics;
using Engine.Drawing;
using Engine.Interface;
using Engine.Touch;

namespace Engine.Tests.Touch;

/// <summary>A screen to put things on and a finger to touch them. Places are counted from the middle of the screen.</summary>
public abstract class TouchTest : WitnessTest
{
    protected readonly Camera camera;
    protected readonly Canvas canvas;

    protected TouchTest()
    {
        camera = new SceneObject("camera").Add<Camera>();
        camera.Transform.LocalPosition = new Vector3(0, 0, -1000);
        canvas = AddCanvas("canvas", 1);
    }

    protected Canvas AddCanvas(string name, int order)
    {
        var added = new SceneObject(name).Add<Canvas>();
        added.Camera = camera;
        added.SortingOrder = order;
        return added;
    }

    protected static Image AddImage(Component parent, string name, float x = 0, float y = 0, float width = 200, float height = 100)
    {
        var image = parent.Owner.AddChild(name).Add<Image>();
        image.RectTransform.Size = new Vector2(width, height);
        image.RectTransform.AnchoredPosition = new Vector2(x, y);
        return image;
    }

    /// <summary>A button that notes its clicks by its name.</summary>
    protected Button AddButton(Component parent, string name, float x = 0, float y = 0)
    {
        var button = AddImage(parent, name, x, y).Owner.Add<Button>();
        button.Clicked += () => notes.Add(name);
        return button;
    }

    /// <summary>A finger that comes and goes, and what was noted meanwhile.</summary>
    protected string Tap(float x = 0, float y = 0)
    {
        Press(x, y);
        Lift();
        return Notes();
    }

    protected static void Press(float x = 0, float y = 0) => Do(() => Input.Press(Point(x, y)));

    protected static void MoveTo(float x, float y) => Do(() => Input.MoveTo(Point(x, y)));

    protected static void Lift() => Do(Input.Lift);

    protected static Vector2 Point(float x, float y) => new(Screen.Width / 2 + x, Screen.Height / 2 + y);

    static void Do(Action act)
    {
        act();
        Step();
    }
}
