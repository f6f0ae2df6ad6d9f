/*
 * Checks the order of drawing: by sorting layer, then order, then depth, then age, with a canvas
 * taking one place among the sprites and its graphics following the hierarchy inside it.
 * DrawOrder.Of has to give touches the same order that DrawList gives the picture, so the last
 * tests compare the two.
 */
using System.Numerics;
using Engine.Drawing;

namespace Engine.Tests.Drawing;

public class OrderTest : DrawingTest
{
    [Fact]
    public void LayerThenOrderThenDepthThenAge()
    {
        // The popup comes last despite its order of -5, and the wall first despite 100, because
        // the layer outranks the order.
        AddSprite("popup", "UI", -5);
        AddSprite("near", z: -3);
        AddSprite("older", z: -1);
        AddSprite("younger", z: -1);
        AddSprite("far", z: 40);
        // The extreme orders contradict their depths, and would also expose a comparison that
        // subtracts and overflows.
        AddSprite("last", order: int.MaxValue, z: 90);
        AddSprite("first", order: int.MinValue, z: -90);
        AddSprite("wall", "Background", 100, -90);

        Assert.Equal("wall first far older younger near last popup", Drawn(camera));
    }

    [Fact]
    public void ACanvasIsOneEntryAndItsGraphicsFollowTheHierarchy()
    {
        AddSprite("above", order: 2);
        AddSprite("below", order: 0);
        var canvas = AddCanvas("canvas", camera, order: 1);
        var back = AddImage(canvas, "back");
        // Depth would bring a sprite forward, but within a canvas it must not change the order.
        back.Transform.LocalPosition += new Vector3(0, 0, -50);
        AddImage(back, "child");
        AddImage(canvas, "front");
        AddImage(canvas, "moved").Transform.SiblingIndex = 0;

        var lifted = AddImage(back, "lifted").Owner.Add<Canvas>();
        // Without an order of its own the inner canvas ignores this 3 and is drawn in its place in
        // the hierarchy. With one, 3 puts it after "above", which has 2.
        lifted.SortingOrder = 3;
        Assert.Equal("below moved back child lifted front above", Drawn(camera));

        lifted.HasOwnOrder = true;
        Assert.Equal("below moved back child front above lifted", Drawn(camera));

        canvas.Enabled = false;
        Assert.Equal("below above", Drawn(camera));
        // The canvas hides its graphics without making them inactive.
        Assert.True(back.IsActive);
    }

    [Fact]
    public void CamerasSeeTheirLayersAndCanvasesWithoutOneComeLast()
    {
        AddSprite("piece");
        AddSprite("flight").Owner.Layer = 5;
        AddImage(AddCanvas("screen", camera), "button");
        AddImage(AddCanvas("loader", null), "loading");
        var other = new SceneObject("other").Add<Camera>();
        other.layers = 1 << 5;
        // The complement of the other camera's mask: everything but layer 5.
        camera.layers = ~other.layers;

        Assert.Equal("piece button", Drawn(camera));
        Assert.Equal("flight", Drawn(other));
        Assert.Equal("loading", Drawn(null));
    }

    [Fact]
    public void TheOrderForTouchesIsTheOrderOfDrawing()
    {
        var random = new Random(1);
        // Orders and depths run from -2 to 1 only, so that ties are likely and the later criteria
        // get their turn. The fixed seed repeats the same scene.
        for (var i = 0; i < 60; i++)
            AddSprite($"s{i}", SortingLayers.Names[random.Next(16)], random.Next(-2, 2), random.Next(-2, 2));

        var sorted = Scenes.FindAll<SpriteRenderer>().OrderBy(sprite => DrawOrder.Of(sprite, camera));
        Assert.Equal(Drawn(camera), string.Join(" ", sorted.Select(sprite => sprite.Owner.Name)));

        var behind = new SceneObject("behind").Add<Camera>();
        var popup = AddCanvas("popup", behind, "UI", 99);
        // The camera's order outranks even the layer: a popup on "UI" with order 99 lies below a
        // sprite of the later camera.
        behind.order = -1;
        Assert.True(DrawOrder.Of(popup, behind) < DrawOrder.Of(Scenes.FindFirst<SpriteRenderer>()!, camera));
        // The third argument ranks places within the same canvas.
        Assert.True(DrawOrder.Of(popup, camera, 1) < DrawOrder.Of(popup, camera, 2));
        Assert.True(DrawOrder.Of(popup, camera) < DrawOrder.Of(popup, null));
    }
}
