using Engine;
using Engine.Drawing;
using Modules.SceneObjects;

namespace Modules.Match3;

/// <summary>The sprite of a <see cref="VisualComponent"/>, and the shadow and back layers that it makes as the look needs them.</summary>
sealed class EntitySprites(VisualComponent visual)
{
    internal SpriteRenderer? Shadow { get; private set; }

    internal SpriteRenderer? Back { get; private set; }

    SpriteRenderer Main => visual.Sprite;

    internal void Refresh()
    {
        Show(visual.Entity.Color);
        visual.AdditiveValue = 1;
        if (visual.Entity is BoardObject { IsBigObject: true, BigObjectComponent: { } big } boardObject)
            ArrangeBigObject(boardObject, big);
    }

    /// <summary>Shows the sprites of a colour. The shadow changes too, as each colour has a shape of its own.</summary>
    internal void Show(ObjectColor color)
    {
        var look = visual.Look;
        var health = visual.Entity.Health;
        var keepsRandomSprite = look.IsRandomSprite && Main.Sprite is { } shown && look.GetRandomSprites(color)?.Contains(shown) == true;
        if (!keepsRandomSprite)
            Main.Sprite = look.GetSprite(color, health);
        Shadow = ShowLayer(Shadow, look.GetShadowSprite(color, health), "ShadowSprite", orderShift: -1);
        Back = ShowLayer(Back, look.GetBackSprite(color, health), "BackSprite", orderShift: 0);
    }

    /// <summary>Takes shadow and back away from a pooled entity that is no longer a sprite.</summary>
    internal void RemoveLayers()
    {
        Shadow?.Owner.Destroy();
        Back?.Owner.Destroy();
        Shadow = null;
        Back = null;
    }

    static float? AngleOf(Direction orientation) => orientation switch
    {
        Direction.Left => 90,
        Direction.Down => 180,
        Direction.Right => 270,
        _ => null,
    };

    SpriteRenderer? ShowLayer(SpriteRenderer? layer, Sprite? picture, string name, int orderShift)
    {
        if (picture is null)
        {
            layer?.Owner.Destroy();
            return null;
        }

        if (layer is null)
        {
            layer = Main.Instantiate(Main.Transform.Parent);
            layer.Owner.Name = name;
            layer.Transform.LocalReset();
            layer.SortingOrder += orderShift;
        }

        layer.Sprite = picture;
        return layer;
    }

    void ArrangeBigObject(BoardObject boardObject, BigObjectComponent big)
    {
        big.SetPartsSortingLayer(Main.SortingLayer, Main.SortingOrder);
        PutBehindParts(Back);
        PutBehindParts(Shadow);
        var isTurnedAnchor = big.Settings.IsDirectionDependedObject && boardObject.Cell == big.AnchorCell;
        if (isTurnedAnchor && AngleOf(boardObject.BigObjectOrientation) is { } angle)
            visual.VisualRoot.LocalAngle = angle;
    }

    void PutBehindParts(SpriteRenderer? layer)
    {
        if (layer is null)
            return;
        layer.SortingLayer = Main.SortingLayer;
        layer.Transform.LocalPosition = -BoardObject.DefaultPosition;
    }
}
