using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Drawing;
using Modules.Match3;
using Modules.Match3.Blueprints;
using Modules.Match3.Data;

namespace Quenlith.Match3;

/// <summary>The dispenser on a spawner cell, with small icons of the special objects that it drops.</summary>
public class SpawnerView : BaseSpawnerView
{
    /// <summary>The width of an icon when the spawn table has several rows, and when it has one.</summary>
    const float DefaultIconScaleWithTwoObjects = 32;
    const float DefaultIconScaleWithOneObjects = 44.8f;

    public Transform slotsRoot = null!;
    public SpriteRenderer[] objectIcons = [];
    public SpriteRenderer[] protectionIcons = [];
    public SpriteRenderer[] protectionBackIcons = [];
    public SkeletonAnimator spawnerAnimation = null!;
    public string idleAnimationName = "";
    public string spawnAnimationName = "";
    public string tapAnimationName = "";

    public override Color Color
    {
        get => spawnerAnimation.Get<SkeletonRenderer>().Color;
        set => spawnerAnimation.Get<SkeletonRenderer>().Color = value;
    }

    /// <summary>Rows of plain pieces take no slot; rows beyond the last slot aren't shown.</summary>
    public override void SetData(SpawnData? data)
    {
        if (data?.Objects is not { } rows || objectIcons.Length == 0)
            return;

        ResetData();
        var width = rows.Length == 1 ? DefaultIconScaleWithOneObjects : DefaultIconScaleWithTwoObjects;
        var usedSlots = 0;
        foreach (var row in rows)
            if (usedSlots < objectIcons.Length && row.ObjectData is { Type: not ObjectType.Object } special)
                ShowIcon(usedSlots++, special, width);

        var x = usedSlots == 1 ? -objectIcons[0].Transform.LocalPosition.X : 0;
        slotsRoot.LocalPosition = slotsRoot.LocalPosition with { X = x, Y = 0 };
    }

    public override void ResetData()
    {
        foreach (var icon in objectIcons.Concat(protectionIcons).Concat(protectionBackIcons))
            icon.Sprite = null;
    }

    public override void PlaySpawnAnimation() => PlayOnce(spawnAnimationName);

    public override void PlayTapAnimation() => PlayOnce(tapAnimationName);

    protected override void OnCreated() => spawnerAnimation.Tracks.Play(0, idleAnimationName, loops: true);

    void PlayOnce(string animation)
    {
        spawnerAnimation.Tracks.Play(0, animation, loops: false);
        spawnerAnimation.Tracks.Queue(0, idleAnimationName, loops: true);
    }

    void ShowIcon(int slot, BoardObjectData data, float width)
    {
        var protection = data.Protections?.FirstOrDefault();
        var icon = objectIcons[slot];
        icon.Sprite = data.Type == ObjectType.Void && protection is not null ? null : SpriteOf(data);
        var scale = width / (icon.Sprite?.Size.X ?? Cell.Size);
        icon.Transform.LocalScale = new Vector3(scale);
        if (protection is null)
            return;

        // The base divides by the scale that it is given, and the layers must be as small as the object that they cover.
        UpdateProtectionSprite(protectionIcons[slot], protection.ProtectionType, protection.Color, protection.Health, 1 / scale, false);
        UpdateProtectionSprite(protectionBackIcons[slot], protection.ProtectionType, protection.Color, protection.Health, 1 / scale, true);
    }

    static Sprite? SpriteOf(BoardObjectData data)
    {
        if (Library.Blueprints?[data.Type] is not { } blueprint)
            return null;

        var health = blueprint.ShouldInitializeWithMaximumHp ? blueprint.MaxHp : data.Health;
        return blueprint.Visual.GetForSpawnersFrontSprite(data.Color) ?? blueprint.Visual.GetSprite(data.Color, health);
    }
}
