using System.Numerics;
using Engine;
using Engine.Drawing;
using Modules.Match3.Blueprints;
using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>The base of the view that shows what a spawner drops. The game supplies the real one.</summary>
public class BaseSpawnerView : Component
{
    public virtual Color Color
    {
        get => Color.White;
        set { }
    }

    /// <summary>The scale at which ordinary pictures of objects fit the view.</summary>
    public virtual float SpawnObjectsVisualScale => 1;

    public virtual void SetData(SpawnData spawnData) { }

    public virtual void ResetData() { }

    public virtual void PlaySpawnAnimation() { }

    public virtual void PlayTapAnimation() { }

    /// <summary>Shows an object by its picture for spawners, or else by its ordinary one, scaled to fit.</summary>
    protected void UpdateSprite(SpriteRenderer spriteRenderer, ObjectType objectType, ObjectColor objectColor, int objectHealth)
    {
        var visuals = Library.Blueprints?[objectType]?.Visual;
        var front = visuals?.GetForSpawnersFrontSprite(objectColor);
        spriteRenderer.Sprite = front ?? visuals?.GetSprite(objectColor, objectHealth);
        spriteRenderer.Transform.LocalScale = new Vector3(front is null ? SpawnObjectsVisualScale : 1);
    }

    /// <summary>Shows a layer by its picture for spawners, or else by its ordinary front or back.</summary>
    protected void UpdateProtectionSprite(
        SpriteRenderer spriteRenderer, ProtectionType protectionType, ObjectColor color, int health, float scale, bool isBackSprite)
    {
        var visuals = Library.Blueprints?[protectionType]?.Visual;
        spriteRenderer.Sprite = visuals?.GetForSpawnersFrontSprite(color)
            ?? (isBackSprite ? visuals?.GetBackSprite(color, health) : visuals?.GetSprite(color, health));
        spriteRenderer.Transform.LocalScale = new Vector3(SpawnObjectsVisualScale / scale);
    }
}
