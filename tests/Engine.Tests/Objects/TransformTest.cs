/*
 * Checks how a Transform turns local into world values and back when parents change, and how
 * siblings are ordered. The outer and inner transforms start as two roots, and each test links
 * them as it needs. Results are compared with a small tolerance or rounded, as turning leaves tiny
 * float errors.
 */
using System.Numerics;

namespace Engine.Tests;

public class TransformTest : GameTest
{
    readonly Transform outer = new SceneObject("outer").Transform;
    readonly Transform inner = new SceneObject("inner").Transform;

    /// <summary>Parents and children turned, sized and mirrored in all ways that leave right angles right.</summary>
    [Theory]
    [InlineData(0, 1, 1, 0, 1, 1)]
    [InlineData(30, 2, 2, 45, 1, 3)]
    [InlineData(0, -1, 1, 0, 2, 1)]
    [InlineData(0, -1, 1, 30, 1, 1)]
    [InlineData(-70, -2, 2, 30, 1, -3)]
    [InlineData(10, 1, 1, 0, 1, -1)]
    [InlineData(90, 1, 1, 20, 0, 1)]
    public void AChangeOfParentKeepsThePlacementThatIsAskedFor(
        float outerAngle, float outerX, float outerY, float angle, float x, float y)
    {
        outer.Position = new Vector3(100, -50, 3);
        outer.LocalAngle = outerAngle;
        outer.LocalScale = new Vector3(outerX, outerY, 1);
        inner.Position = new Vector3(-20, 10, -4);
        inner.LocalAngle = angle;
        inner.LocalScale = new Vector3(x, y, 1);
        var world = inner.World;

        inner.SetParent(outer);
        AssertNear(world, inner.World);
        var local = (inner.LocalPosition, inner.LocalRotation, inner.LocalScale);

        // Without keeping the world placement the local values must stay exactly as they are, so
        // hanging it back below the same parent restores the world matrix.
        inner.SetParent(null, keepWorldPlacement: false);
        Assert.Equal(local, (inner.LocalPosition, inner.LocalRotation, inner.LocalScale));

        inner.SetParent(outer, keepWorldPlacement: false);
        AssertNear(world, inner.World);
        inner.SetParent(null);
        AssertNear(world, inner.World);
        // A mirrored parent can give back another angle and scale for the same matrix: a mirroring
        // in X equals a half turn with a mirroring in Y. The scale is therefore compared for
        // unmirrored parents alone.
        if (outerX > 0)
            Assert.Equal(new Vector3(x, y, 1), Rounded(inner.LocalScale));
    }

    [Fact]
    public void AWorldPositionIsRightWheneverItIsRead()
    {
        inner.SetParent(outer);
        var leaf = inner.Owner.AddChild("leaf").Transform;
        leaf.LocalPosition = new Vector3(10, 0, 0);
        // Read before the parents change, so that a stored world position would show up as stale
        // in the reads below.
        Assert.Equal(new Vector3(10, 0, 0), leaf.Position);

        outer.LocalAngle = 90;
        Assert.Equal(new Vector3(0, 10, 0), Rounded(leaf.Position));
        inner.LocalScale = new Vector3(2);
        outer.Position = new Vector3(1, 1, 0);
        // The leaf's 10 is doubled to 20 by the inner scale, turned to 0, 20 by the outer angle
        // and moved by 1, 1.
        Assert.Equal(new Vector3(1, 21, 0), Rounded(leaf.Position));
        // The way back: 1, 5 less 1, 1 is 0, 4, turned back 4, 0, and halved 2, 0.
        leaf.Position = new Vector3(1, 5, 0);
        Assert.Equal(new Vector3(2, 0, 0), Rounded(leaf.LocalPosition));
    }

    [Fact]
    public void SiblingsStandWhereTheyArePut()
    {
        foreach (var name in new[] { "a", "b", "c" })
            outer.Owner.AddChild(name);
        outer.FindChild("c")!.SiblingIndex = 0;
        // An index past the end means the last place: c, a, b becomes c, b, a.
        outer.FindChild("a")!.SiblingIndex = 99;
        outer.SiblingIndex = 1;

        Assert.Equal(["c", "b", "a"], outer.Children.Select(child => child.Owner.Name));
        Assert.Equal(2, outer.FindChild("a")!.SiblingIndex);
        Assert.Equal([inner.Owner, outer.Owner], Scenes.Main.Roots);
        // A parent cannot be hung below its own child.
        Assert.Throws<InvalidOperationException>(() => outer.SetParent(outer.FindChild("b")));
    }

    static Vector3 Rounded(Vector3 vector) =>
        new(MathF.Round(vector.X, 3), MathF.Round(vector.Y, 3), MathF.Round(vector.Z, 3));

    static void AssertNear(Matrix4x4 expected, Matrix4x4 actual)
    {
        for (var row = 0; row < 4; row++)
            for (var column = 0; column < 4; column++)
                Assert.Equal(expected[row, column], actual[row, column], 0.001f);
    }
}
