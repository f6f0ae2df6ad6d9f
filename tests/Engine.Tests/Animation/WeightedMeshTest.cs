/*
 * Checks how a SkeletonRenderer turns meshes bound to bones into corners, and how skins and
 * texture pages affect them. Each test adds to the shared record first, mostly through AddArm, and
 * only then calls Show, which builds the SkeletonData from it. In the corners read back, normal.X
 * holds the zone and normal.Y the texture page.
 */
using System.Numerics;
using Engine.Animation;
using Engine.Drawing;
using Engine.Formats;

namespace Engine.Tests.Animation;

public class WeightedMeshTest : WitnessTest
{
    /// <summary>
    /// The elbow sits 10 to the right of the root. "bend" has a single key, which turns it by 90
    /// degrees throughout, and "layered" moves nothing itself but plays "bend" as its layer.
    /// </summary>
    readonly SkeletonRecord record = new()
    {
        bones = [new() { name = "root" }, new() { name = "elbow", parent = "root", x = 10 }],
        slots = [new() { name = "arm", bone = "root", attachment = "a" }, new() { name = "cover", bone = "root", attachment = "a" }],
        skins = [new() { name = "plain" }],
        animations =
        [
            new() { name = "bend", duration = 1, bones = [new() { bone = "elbow", rotate = [new() { x = 90 }] }] },
            new() { name = "layered", duration = 2, layers = ["bend"] },
        ],
    };

    [Fact]
    public void PointsFollowTheirBonesByTheirWeightsAndCarryTheirZone()
    {
        AddArm("skin", zone: 3);
        var figure = Show();
        figure.Tracks.Play(0, "layered", loops: true);
        figure.Apply();

        var corners = figure.Get<SkeletonRenderer>().Shape.Vertices.ToArray();

        // The first point hangs on the root and stays at (20, 0). The second goes halfway to where
        // the elbow takes it, (10, 10), which is (15, 5). The third, (10, 10) away from the elbow,
        // turns to (-10, 10) and so lands at (0, 10).
        Assert.Equal([new(20, 0), new(15, 5), new(0, 10)], corners.Select(corner => Rounded(corner.position)));
        Assert.All(corners, corner => Assert.Equal(3, corner.normal.X));
    }

    [Fact]
    public void AnAttachmentHidesOtherSlotsAndShapesTheBodyOnlyWhileItIsWorn()
    {
        AddArm("skin");
        // The gown has nothing to draw itself, so hiding the arm leaves no corners, while its pose
        // bends the elbow: M12 is the sine of 90 degrees, 1. Back in the plain skin both must be
        // undone.
        record.skins.Add(new() { name = "gown", attachments = [new() { slot = "cover", name = "a", hides = ["arm"], pose = "bend" }] });
        var figure = Show();

        Assert.Equal((0, 1), Wear("gown"));
        Assert.Equal((3, 0), Wear("plain"));

        (int Corners, float Bend) Wear(string skin)
        {
            figure.Skeleton.SetSkin(skin);
            figure.Apply();
            return (figure.Get<SkeletonRenderer>().Shape.VertexCount, MathF.Round(figure.Skeleton.PlacementOf(1).M12));
        }
    }

    [Fact]
    public void TexturesBeyondThePagesBecomeThePictureOfACallOfTheirOwn()
    {
        foreach (var sprite in (string[])["skin", "sleeve", "skin", "cuff", "sleeve"])
            AddArm(sprite);
        var renderer = Show().Get<SkeletonRenderer>();
        // With one page a call can use two textures: "skin" as its own picture, page 0, and
        // "sleeve" as page 1. "cuff" fits in neither and opens a second call as its picture, where
        // "sleeve" is still page 1.
        renderer.pageNames = ["page1"];

        Assert.Equal([0, 1, 0, 0, 1], renderer.Shape.Vertices.ToArray().Chunk(3).Select(corners => corners[0].normal.Y));
        Assert.Equal(["skin", "cuff"], renderer.Shape.Parts.Select(part => part.Texture!.Name));
        Assert.Equal("sleeve", renderer.Values.GetTexture("page1")!.Name);
    }

    static Vector2 Rounded(Vector3 point) => new(MathF.Round(point.X), MathF.Round(point.Y));

    void AddArm(string sprite, int zone = 0)
    {
        // A name is registered only once, so arms with the same sprite share one texture.
        if (Resources.Find<Sprite>(sprite) is null)
            Resources.Register(sprite, () => new Sprite(new Texture(new Picture(4, 4)) { Name = sprite }));
        // Each point has one weight for each bone, in the order of the bones: all root, half and
        // half, all elbow.
        var mesh = new MeshRecord
        {
            points = [20, 0, 20, 0, 20, 10],
            texels = [0, 0, 1, 0, 1, 1],
            triangles = [0, 1, 2],
            bones = ["root", "elbow"],
            weights = [1, 0, 0.5f, 0.5f, 0, 1],
        };
        record.skins[0].attachments.Add(new() { slot = "arm", name = "a", sprite = sprite, zone = zone, mesh = mesh });
    }

    SkeletonAnimator Show() => new SceneObject("figure").Add<SkeletonAnimator>(animator => animator.Data = new SkeletonData(record));
}
