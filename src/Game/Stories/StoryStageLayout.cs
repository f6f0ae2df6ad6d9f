using System.Numerics;
using Engine;
using Engine.Drawing;
using Modules.Story;
using Quenlith.Kit;

namespace Quenlith.Story;

/// <summary>Builds what a story's scene holds besides its presentation.</summary>
public static class StoryStageLayout
{
    /// <summary>
    /// Gives a root in the origin the story player and the bubble manager, and below it the factories and the picture of the story's
    /// cameras. An <see cref="IGameplayArea"/> belongs on the same root; the cameras come from <see cref="CameraController.AddRig"/>.
    /// </summary>
    public static TPlayer Add<TPlayer>(SceneObject root) where TPlayer : GameplayController, new()
    {
        var bubbles = root.Add<BubbleManager>();
        bubbles.bubbleTemplate = Resources.Load<Bubble>(BubbleTemplates.Ordinary)!;
        bubbles.phoneBubbleTemplate = Resources.Load<Bubble>(BubbleTemplates.Phone)!;
        StoryTemplates.AddFactories(root);
        AddPicture(root);
        return root.Add<TPlayer>();
    }

    /// <summary>Shows what the story's cameras draw. A camera of its own draws it beneath the interface, so that popups can blur it.</summary>
    public static void AddPicture(SceneObject root)
    {
        var camera = root.AddChild("pictureCamera").Add<Camera>();
        camera.Transform.LocalPosition = new Vector3(0, 0, -1000);
        camera.layers = 0;

        var canvas = root.AddChild("picture").Add<Canvas>();
        canvas.Camera = camera;
        canvas.AddArea("gameScreen", Color.Black).Stretched().Add<GameScreenImage>();
    }
}
