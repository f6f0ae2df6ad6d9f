using Engine;
using Engine.Animation;
using Engine.Drawing;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>The templates of layers, of what stands on edges, and of the parts of big objects. Their pictures come with the looks.</summary>
static class ObstacleTemplates
{
    [ResourceRegistration]
    internal static void Register()
    {
        Register(TemplateKind.Protection, Layer<Protection>);
        Register(TemplateKind.Wall, Border<Wall>);
        Register(TemplateKind.ArtifactExit, Border<ArtifactExit>);
        Register(TemplateKind.Teleport, Portal);
        Register(TemplateKind.BigObjectPartObject, BigObjectPart);
    }

    internal static SceneObject Layer<T>() where T : Protection, new()
    {
        var root = new SceneObject(typeof(T).Name);
        root.Add<T>().visualComponent = VisualComponent.AddTo(root.AddChild("View"));
        return root;
    }

    static void Register(TemplateKind kind, Func<SceneObject> build) => Resources.Register(Settings.TemplatePath(kind), build);

    static SceneObject Border<T>() where T : DrawnBorderObject, new()
    {
        var root = new SceneObject(typeof(T).Name);
        root.Add<T>().visualComponent = VisualComponent.AddTo(root.AddChild("View"));
        return root;
    }

    static SceneObject Portal()
    {
        var root = new SceneObject("Teleport");
        var teleport = root.Add<Teleport>();
        teleport.teleportSprite = root.AddChild("Portal").Add<SpriteRenderer>();
        teleport.teleportSprite.SortingLayerName = SortingLayerNames.ObjectProtections;
        teleport.teleportSprite.SortingOrder = Teleport.SortingOrder;
        teleport.teleportPointTransform = root.AddChild("PassPoint").Transform;
        return root;
    }

    static SceneObject BigObjectPart()
    {
        var root = new SceneObject("BigObjectPart");
        var part = root.Add<BigObjectPartObject>();
        part.sprite = root.AddChild("Sprite").Add<SpriteRenderer>();
        part.mainAnimation = root.AddChild("Animation").Add<SkeletonAnimator>();
        part.mainAnimation.Add<PaintJarSplash>();
        part.moveModule = root.Add<MoveModule>();
        part.visualSorter = new DefaultVisualSorter();
        part.targetCollectible = TarvoDefaultTargetCollector.Small();
        return root;
    }
}
