/*
 * Shows a picture that the declaration's name selects from a content collection, while a
 * controller handles pose, motion, tint and scrolling. Create takes an object of the one sprite
 * template and initializes it. Tint, scrolling and motion need the controller, so they can be used
 * only after Initialize.
 */
using System.Numerics;
using Engine;
using Engine.Drawing;

namespace Modules.Story;

/// <summary>A backdrop or a prop: a picture that can be tinted and can scroll.</summary>
public class SpriteObject : StoryObject<SpriteObject, SceneSpriteObjectData, StateSpriteObjectData>
{
    public const string TemplateName = "SpriteObject";

    public SpriteRenderer spriteRenderer = null!;
    public BaseLoadableContentCollection spriteContentCollection = null!;

    SpriteObjectController controller = null!;

    public SpriteRenderer SpriteRenderer => spriteRenderer;

    public Vector2 ScrollVelocity
    {
        get => controller.ScrollVelocity;
        set => controller.ScrollVelocity = value;
    }

    public Color Color
    {
        get => controller.Color;
        set => controller.Color = value;
    }

    protected override SpriteObjectController Driver => controller;

    public static SpriteObject Create(Transform parent, SceneSpriteObjectData sceneData) => Create(TemplateName, parent, sceneData);

    public override void Initialize(SceneSpriteObjectData sceneData)
    {
        base.Initialize(sceneData);
        controller = new SpriteObjectController(this);
        // A missing name is looked up as an empty one, so that the collection gets no null here.
        spriteRenderer.Sprite = spriteContentCollection.GetElementByName<Sprite>(sceneData.Name ?? "");
    }
}
