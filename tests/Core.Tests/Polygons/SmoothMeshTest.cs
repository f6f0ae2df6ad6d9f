/*
 * Rounds, pads, cuts and strokes polygons and checks the outcome by point counts, outermost
 * coordinates and covered area. Smooth is called directly where the outline matters; otherwise
 * polygons and holes are added first and one Step follows before the mesh is read from the
 * renderer. Most cases start from one square of side 128 around the origin, whose corners run
 * clockwise.
 */
using System.Numerics;
using Engine;
using Engine.Drawing;
using Modules.Polygons;

namespace Core.Tests.Polygons;

public sealed class SmoothMeshTest : GameTest
{
    static readonly Vector3[] square = Square(0, 0, 64);

    /// <summary>
    /// The extent starts at 64 and moves by a padding of 3. In the conjugate mesh a clockwise hole
    /// grows to 67 and a reversed one shrinks to 61, while an outline keeps its four corners. The
    /// other two meshes pad the outline as well: clockwise goes inwards to 61, reversed goes
    /// outwards to 67.
    /// </summary>
    [Theory]
    [InlineData("conjugate", true, true, 84, 67)]
    [InlineData("conjugate", true, false, 80, 61)]
    [InlineData("conjugate", false, true, 4, 64)]
    [InlineData("tangent", false, true, 56, 61)]
    [InlineData("tangent", false, false, 84, 67)]
    [InlineData("radial", false, true, 36, 61)]
    [InlineData("radial", false, false, 76, 67)]
    public void ASquareIsRoundedAndPaddedByItsWinding(string kind, bool isHole, bool isClockwise, int count, float extent)
    {
        SmoothFillMeshBase mesh = kind switch
        {
            "conjugate" => Make<SmoothPolygonConjugateMesh>(),
            "tangent" => Make<SmoothPolygonMesh>(),
            _ => Make<SmoothPolygonRadialMesh>(),
        };

        var points = mesh.Smooth(isClockwise ? square : [.. Enumerable.Reverse(square)], isHole);

        Assert.Equal(count, points.Count);
        Assert.Equal(extent, points.Max(point => point.X), 0.01f);
    }

    [Fact]
    public void AHoleWithoutRoundingGrowsByItsPaddingOnly()
    {
        var mesh = Make<SmoothPolygonConjugateMesh>();
        mesh.SmoothAreaRadius = 0;

        Assert.Equal(67, mesh.Smooth(square, isHole: true).Max(point => point.X), 0.01f);
    }

    /// <summary>
    /// The last number says how many squares' worth of area is lost. Holes that are apart or just
    /// touch cost 2. Shifted by 64 they share half a square, and at x 500 half of the second lies
    /// beyond the edge, so both cost 1.5.
    /// </summary>
    [Theory]
    [InlineData(300, 0, 2)]
    [InlineData(128, 0, 2)]
    [InlineData(128, 128, 2)]
    [InlineData(64, 0, 1.5f)]
    [InlineData(500, 0, 1.5f)]
    public void HolesMayTouchAndOverlapEachOtherAndTheEdge(float x, float y, float squaresCut)
    {
        var mesh = Make<SmoothPolygonConjugateMesh>();
        // Without padding and rounding the areas can be worked out exactly.
        mesh.Padding = 0;
        mesh.SmoothAreaRadius = 0;
        mesh.AddPolygon(Square(0, 0, 500));
        mesh.AddHole(square);
        mesh.AddHole(Square(x, y, 64));
        Step();

        Assert.Equal(1000 * 1000 - squaresCut * 128 * 128, AreaOf(mesh.renderer.Mesh!), 1f);
    }

    [Theory]
    [InlineData(true, 168, -49.08f, -62.5f)]
    [InlineData(false, 112, -53, -61)]
    public void AStrokeIsAClosedBand(bool isConjugate, int count, float firstX, float firstY)
    {
        SmoothStrokeMeshBase stroke = isConjugate ? Make<SmoothStrokeConjugateMesh>() : Make<SmoothStrokeMesh>();
        stroke.AddPolygon(square);
        // These three points lie on one line and enclose nothing.
        stroke.AddHole([Vector3.Zero, Vector3.UnitX, 2 * Vector3.UnitX]);
        Step();

        var mesh = stroke.renderer.Mesh!;
        // The band has two vertices for each rounded point, 2 · 84 or 2 · 56. A pair of vertices
        // brings two triangles, thus six indices, including the piece that joins the end to the
        // start.
        Assert.Equal((count, 3 * count), (mesh.VertexCount, mesh.IndexCount));
        Assert.Equal([2, 1, 0, 1, 2, 3], mesh.Indices[..6].ToArray());
        Assert.InRange(Vector3.Distance(new Vector3(firstX, firstY, 0), mesh.Vertices[0].position), 0, 0.01f);
    }

    [Fact]
    public void TheReshaperRestoresACutCorner()
    {
        Vector3[] cut = [new(0, 0, 0), new(0, 95, 0), new(5, 100, 0), new(100, 100, 0), new(100, 0, 0)];

        // The cut is about 7 long, below 20, so its neighbours are extended until they meet at (0,
        // 100). With 200, all edges would be too short and the same array comes back.
        Assert.Equal([new(0, 100, 0), new(100, 100, 0), new(100, 0, 0), Vector3.Zero], Reshaper.ReshapePolygon(cut, threshold: 20));
        Assert.Same(cut, Reshaper.ReshapePolygon(cut, threshold: 200));
    }

    static T Make<T>() where T : SmoothPolygonMeshBase, new()
    {
        var mesh = new SceneObject("mesh").Add<T>();
        mesh.renderer = mesh.Owner.Add<MeshGraphic>();
        return mesh;
    }

    static Vector3[] Square(float x, float y, float half) =>
        [new(x - half, y - half, 0), new(x - half, y + half, 0), new(x + half, y + half, 0), new(x + half, y - half, 0)];

    /// <summary>
    /// Triangle areas are added without sign, so overlapping triangles would count twice and show
    /// up as too large an area.
    /// </summary>
    static float AreaOf(Mesh mesh) => mesh.Indices.ToArray().Select(index => mesh.Vertices[index].position).Chunk(3)
        .Sum(corners => Vector3.Cross(corners[1] - corners[0], corners[2] - corners[0]).Length() / 2);
}
