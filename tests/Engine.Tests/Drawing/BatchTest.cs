/*
 * Checks how a DrawList turns visuals into draw calls and vertex colours, and that refilling it
 * costs no memory. Neighbours in drawing order share a call as long as texture, effect and values
 * agree. Calls and FirstColor fill the list afresh for the camera, so each assertion sees the
 * scene as it stands at that moment.
 */
using System.Numerics;
using Engine.Drawing;

namespace Engine.Tests.Drawing;

public class BatchTest : DrawingTest
{
    [Fact]
    public void WhatLooksAlikeIsDrawnAtOnce()
    {
        // Each sprite has a colour of its own from AddSprite, yet one call is enough: colours
        // travel with the vertices.
        var sprites = Enumerable.Range(0, 6).Select(i => AddSprite($"s{i}", order: i)).ToArray();
        Assert.Equal(1, Calls());

        // Copies of a material with equal values count as one, and so does a value that only repeats the material's.
        var tinted = new Material("Tinted");
        tinted.Values.Set("_AdditiveValue", 1f);
        foreach (var sprite in sprites)
            sprite.Material = tinted.Copy();
        sprites[2].Values.Set("_AdditiveValue", 1f);
        Assert.Equal(1, Calls());

        // One differing sprite in the middle splits the row into 0-1, 2 and 3-5.
        sprites[2].Values.Set("_AdditiveValue", 1.2f);
        Assert.Equal(3, Calls());
        sprites[2].Values.Clear();
        // Sprite 2 joins its neighbours again while 3 stands apart: 0-2, 3 and 4-5. The new
        // texture on sprite 5 then splits off a fourth call.
        sprites[3].Material!.Effect = "Grey";
        Assert.Equal(3, Calls());
        sprites[5].Sprite = new Sprite(new Texture(new Picture(8, 8)));
        Assert.Equal(4, Calls());
    }

    [Fact]
    public void ColoursAreMultipliedByAlphaAndGroupsFadeTogether()
    {
        var sprite = AddSprite("sprite");
        // An alpha of 200 is cut to 1 before it multiplies the colour, while the blue of 2 may
        // stay above 1.
        sprite.Color = new Color(1, 0.5f, 2, 200);
        Assert.Equal(new Color(1, 0.5f, 2, 1), FirstColor());
        sprite.Alpha = 0.5f;
        // Full glow leaves the multiplied colour alone and sets the written alpha to 0.
        sprite.Glow = 1;
        Assert.Equal(new Color(0.5f, 0.25f, 1, 0), FirstColor());
        // Switched off so that the first vertex belongs to the panel from here on.
        sprite.Enabled = false;

        var canvas = AddCanvas("canvas", camera);
        var panel = AddImage(canvas, "panel");
        panel.Color = Color.White;
        canvas.Add<CanvasGroup>().Alpha = 0.5f;
        var group = panel.Add<CanvasGroup>();
        group.Alpha = 0.5f;
        // The fades of both groups multiply: 0.5 * 0.5 = 0.25, in every channel since colours are
        // multiplied by alpha.
        Assert.Equal(new Color(0.25f, 0.25f, 0.25f, 0.25f), FirstColor());

        Assert.True(panel.IsTouchable);
        // A group further up can take touches away from the panel although the panel's own group
        // still allows them.
        canvas.Get<CanvasGroup>().BlocksTouches = false;
        Assert.False(panel.IsTouchable);

        // What has faded out entirely makes no call at all.
        group.Alpha = 0;
        Assert.Equal(0, Calls());

        // One that is off changes nothing, not even for a canvas below with an order of its own.
        panel.Add<Canvas>().HasOwnOrder = true;
        canvas.Get<CanvasGroup>().Enabled = false;
        group.Alpha = 1;
        Assert.Equal(Color.White, FirstColor());
        Assert.True(panel.IsTouchable);
    }

    [Fact]
    public void AShapeThatCanNotBeBuiltIsLeftOutAndToldOnce()
    {
        AddSprite("first");
        new SceneObject("broken").Add<Broken>();
        AddSprite("last");
        Assert.Equal("first last", Drawn(camera));
        // The second fill fails in the same way, but the log must still hold a single entry.
        Assert.Equal("first last", Drawn(camera));
        Assert.Contains("broken", Assert.Single(log.Entries).Text);
    }

    [Fact]
    public void AWarmPictureAllocatesNothing()
    {
        for (var i = 0; i < 100; i++)
            AddSprite($"s{i}", order: i % 7).Values.Set("_Value", i % 3);
        var canvas = AddCanvas("canvas", camera);
        for (var i = 0; i < 50; i++)
            AddImage(canvas, $"i{i}");
        var window = new SceneObject("window");
        window.Add<ClipRectangle>().area = Rect.Around(new Vector2(30), new Vector2(100));
        Scenes.FindObject("s7")!.Transform.SetParent(window.Transform);

        // The first turns let the buffers grow to their full size; only what comes after them is
        // measured.
        Turn(40);
        Assert.Equal(0, Allocated(() => Turn(10)));

        void Turn(int times)
        {
            for (; times > 0; times--)
            {
                // Turning the window changes the clipping for s7 each time, so the measured fills
                // have real work to do.
                window.Transform.LocalAngle += 1;
                list.Fill(camera);
            }
        }
    }

    sealed class Broken : Renderer
    {
        protected override void Build(Mesh mesh)
        {
            // The quad is added before the exception, so the list has to discard a shape that is
            // half built.
            mesh.AddQuad(new Rect(Vector2.Zero, Vector2.One), default, Color.White);
            throw new InvalidOperationException("no picture");
        }
    }

    int Calls()
    {
        list.Fill(camera);
        return list.Calls.Length;
    }

    /// <summary>
    /// Needs at least one thing drawn, as it reads the very first vertex.
    /// </summary>
    Color FirstColor()
    {
        list.Fill(camera);
        return list.Vertices[0].color;
    }

    [Fact]
    public void AClipRectangleCostsNoGarbageWhenTheHierarchyChanges()
    {
        var frame = new SceneObject("frame").Add<ClipRectangle>();
        for (var i = 0; i < 20; i++)
            AddSprite($"sprite {i}");
        var mover = new SceneObject("mover").Transform;

        Assert.Equal(0, Allocated(() =>
        {
            // Moves in or out of the frame depending on where it is now, so each run changes the
            // hierarchy.
            mover.SetParent(mover.Parent is null ? frame.Transform : null);
            list.Fill(camera);
        }));
    }
}
