using Engine.Drawing;
using Modules.Match3;
using Modules.Match3.Data;
using Quenlith.Match3;

namespace Quenlith.Tests.Match3;

public class BoardDecorationTest : BoardTest
{
    [Theory]
    [InlineData(new[] { ObjectType.Object, ObjectType.Object }, 0, 0, false)]
    [InlineData(new[] { ObjectType.Bomb }, 1, 44.8f, true)]
    [InlineData(new[] { ObjectType.Object, ObjectType.Bomb }, 1, 32, true)]
    [InlineData(new[] { ObjectType.Bomb, ObjectType.Bomb, ObjectType.Bomb }, 2, 32, false)]
    public void ADispenserShowsTheSpecialObjectsThatFit(ObjectType[] rows, int iconCount, float iconWidth, bool isFirstCentred)
    {
        var view = Settings.Match3.Instantiate<SpawnerView>(TemplateKind.SpawnerView, null)!;

        view.SetData(new SpawnData { Objects = [.. rows.Select(type => new SpawnObject(new BoardObjectData(type), false, 1))] });

        var icons = view.objectIcons.Where(icon => icon.Sprite is not null).ToList();
        Assert.Equal(iconCount, icons.Count);
        Assert.All(icons, icon => Assert.Equal(iconWidth, icon.Sprite!.Size.X * icon.Transform.LocalScale.X, 0.01));
        Assert.Equal(isFirstCentred, view.objectIcons[0].Transform.Position.X == 0);
    }

    [Fact]
    public void SweepsOfLightTakeTurnsAndEndWithTheLevel()
    {
        ShineVisualSettings.Instance.shineSettings =
        [
            new() { shineType = ShineType.Board, width = 0.1f, time = 2, delayTime = 1 },
            new() { objectType = ObjectType.Bomb, width = 0.2f, time = 1, delayTime = 2 },
        ];
        Open(new TextLevel("? ? ? ?\n? ? ? ?\n? ? ? ?\n? ? ? ?"));

        Pass(0.9f);
        Assert.Equal(0, ShineManager.ShineLocation);
        Pass(1.6f);
        Assert.Equal(0.75f, ShineManager.ShineLocation, 0.05);
        Assert.Equal(0.1f, Material.Globals.GetFloat("_ShineWidth"));
        Pass(1);
        Assert.Equal(0.5f, ShineManager.ShineLocation, 0.1);
        Assert.Equal(0.2f, Material.Globals.GetFloat("_ShineWidth"));
        Leave();
        Assert.Equal(0, ShineManager.ShineLocation);
    }
}
