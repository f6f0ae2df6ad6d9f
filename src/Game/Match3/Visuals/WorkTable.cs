using System.Numerics;
using Engine;
using Engine.Drawing;

namespace Quenlith.Match3;

/// <summary>Builds the cloth-covered table on which the board lies. It fills the screen below its far edge; the heroine stands behind it.</summary>
static class WorkTable
{
    /// <summary>From the top of the screen to the far edge. The highest spawners stay below it.</summary>
    internal const float EdgeDepth = 520;

    /// <summary>The empty rows above the wood in the picture of the edge.</summary>
    const float EdgeMargin = 4;

    /// <summary>Returns the table, whose origin is the middle of its far edge.</summary>
    internal static Transform AddTo(SceneObject scenery, Color clothColor)
    {
        var table = scenery.AddChild("Table").Transform;
        table.LocalPosition = Vector3.UnitY * (Screen.Height / 2f - EdgeDepth);
        var size = new Vector2(Screen.Width, Screen.Height - EdgeDepth);

        var cloth = AddPart(table, "cloth", Vector2.Zero);
        cloth.DrawMode = DrawMode.Tiled;
        cloth.Size = size;
        cloth.Color = clothColor;

        // Its picture fades out at the rim, so it reaches a little beyond the screen.
        var light = AddPart(table, "light", Vector2.Zero);
        light.Transform.LocalScale = new Vector3(1.03f * size / light.Size, 1);

        var edge = AddPart(table, "edge", new Vector2(0, EdgeMargin));
        edge.DrawMode = DrawMode.Tiled;
        edge.Size = edge.Size with { X = Screen.Width };

        AddPart(table, "notions", new Vector2(330, -12));
        return table;
    }

    /// <summary>Each part is drawn over those before it.</summary>
    static SpriteRenderer AddPart(Transform table, string picture, Vector2 position)
    {
        var part = table.Owner.AddChild(picture).Add<SpriteRenderer>();
        part.Owner.Layer = BoardBackground.RoomLayer;
        part.SortingLayerName = TarvoSortingLayerNames.Plane;
        part.SortingOrder = table.Children.Count;
        part.Sprite = Sprite.Named($"Table/{picture}");
        part.Transform.LocalPosition = new Vector3(position, 0);
        return part;
    }
}
