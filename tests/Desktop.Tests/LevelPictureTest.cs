using Engine;
using Engine.Drawing;
using Engine.Platform;
using Modules.Match3;
using Modules.Match3.Notation;
using Quenlith.Match3;

namespace Desktop.Tests;

public sealed class LevelPictureTest : DrawnTest
{
    const string Level = """
        moves 9
        colours yellow red blue
        goal 3 red

        map
          - Y R B
          Y R B R
          B Y R B
        """;

    [Fact]
    public void ALevelShowsItsPiecesOnOneSurfaceAndTheRoomCanCoverThem() => Draw(() =>
    {
        var folder = Directory.CreateTempSubdirectory("quenlith-test-");
        Application.UserFolder = folder.FullName;
        Launch.Game();
        DirectLevel.Open(LevelText.Read(Level).Data!, seed: 1);
        for (var waited = 0; waited < 30 && !DirectLevel.IsPlayable; waited++)
            Pass(1);

        var picture = OffscreenRenderer.Capture();
        Assert.True(ColorOn(picture, 1, 2) is { r: > 0.9f, g: > 0.7f, b: < 0.5f }, "a star");
        Assert.True(ColorOn(picture, 0, 0) is { r: < 0.4f, b: > 0.7f }, "a drop");
        Assert.True(IsGround(ColorOn(picture, 1.5f, 0.5f)), "the ground between cells");
        Assert.False(IsGround(ColorOn(picture, 0, 2)), "the room in the missing corner");

        var background = Match3BackgroundManager.Instance;
        background.StartRoutine(background.ShowImageForward(null));
        Pass(background.backgroundCloneAppearDuration + 0.1f);
        var covered = OffscreenRenderer.Capture();
        Assert.False(IsGround(ColorOn(covered, 1.5f, 0.5f)), "the room over the ground");
        Assert.Equal(ColorOn(picture, -1, 0).g, ColorOn(covered, -1, 0).g, 0.02f);

        StaticState.Reset();
        folder.Delete(recursive: true);
    });

    static bool IsGround(Color color) => color is { r: < 0.5f, g: < 0.3f };

    static Color ColorOn(Picture picture, float column, float row)
    {
        var firstCell = Match3Manager.Instance.Board![0, 0].Transform;
        var point = Match3Camera.WorldToScreenPoint(firstCell.TransformPoint(new(column * Cell.Size, row * Cell.Size, 0)));
        return ColorAt(picture, point.X - Screen.Width / 2, point.Y - Screen.Height / 2, reach: 1);
    }
}
