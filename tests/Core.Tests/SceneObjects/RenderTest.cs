/*
 * Renders an inactive hierarchy for a single frame at a pose and with a shader of the caller's
 * choosing, then reads the draw list to see where it landed.
 */
using System.Numerics;
using Engine;
using Engine.Drawing;
using Modules.SceneObjects;

namespace Core.Tests.SceneObjects;

public class RenderTest : GameTest
{
    [Fact]
    public void AnObjectIsDrawnElsewhereForOneFrameAndKeepsItsMaterial()
    {
        var camera = new SceneObject("camera").Add<Camera>();
        var root = new SceneObject("root");
        root.Transform.Position = new Vector3(500, 0, 0);
        var part = root.AddChild("part").Add<MeshRenderer>();
        part.Transform.LocalPosition = new Vector3(10, 0, 0);
        part.Material = new Material("Grey");
        part.Mesh = new Mesh();
        part.Mesh.AddQuad(Rect.FromSize(1, 0, 1, 1), default, Color.White);
        root.SetActive(false);

        SceneObjectExtension.ReplaceShader = "Tinted";
        root.Render(new Vector3(0, 100, 0), Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.PI / 2), new Vector3(3));
        var list = new DrawList();
        list.Fill(camera);

        // The quad's corner at x = 1 grows to 3, turns onto the y axis and moves up by 100; the
        // part's own offset of 10 is added neither turned nor scaled, and the root's 500 plays no
        // part.
        Assert.Equal(new Vector3(10, 103, 0), Vector3.Round(list.Vertices[0].position));
        Assert.Equal(("Tinted", "Grey"), (list.Calls[0].Material!.Effect, part.Material.Effect));
        Step();
        list.Fill(camera);
        Assert.True(list.Calls.IsEmpty);
    }
}
