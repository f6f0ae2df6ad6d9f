using Engine;
using Modules.Match3;
using Modules.Match3.Data;

namespace Quenlith.Tests.Match3;

public sealed class BoardEditingTest : BoardTest
{
    [Fact]
    public void ABoardWithoutManagersCanBeBuiltFilledStoredAndRebuilt()
    {
        Play("R R G R");
        var editor = new SceneObject("Editor").Add<Board>();

        editor.CreateCells(new Vector2Int(4, 3));
        editor.CreateWall(1, 1, Direction.Right, WallType.Stone);
        editor.CreatePairTeleport(0, 0, 3, 3, id: 7);
        editor.FillRandomColored(new SpawnData([1, 1, 1, 1], useDefaultData: false), replaceRandomColored: false);
        Step();

        var stored = new BoardData(editor);
        Assert.Equal(16, stored.Cells!.Count(cell => cell.Content is { Color: not ObjectColor.None }));
        Assert.IsType<WallObjectData>(stored.EdgeAt(2, 1, Direction.Left).BorderObjectData);
        Assert.Same(editor[3, 3].TopCellObject.Teleport, editor[0, 0].BottomCellObject.Teleport!.PairTeleport);
        Assert.Equal(editor[2, 2].Transform.Position + BoardObject.DefaultPosition, editor[2, 2].Content!.Transform.Position);

        var wall = editor[1, 1].RightCellObject.Wall;
        editor.CreateCells(new Vector2Int(2, 2));
        Step();

        Assert.Equal(6, editor.Cells().ToList().Count(cell => cell.IsActiveAndEmpty));
        Assert.False(wall.IsAlive());
        Assert.Empty(Errors);
    }
}
