using Modules.Match3.Blueprints;

namespace Modules.Match3.Tests;

public class BlueprintsTest : Match3Test
{
    /// <summary>An object of a kind without a blueprint has no health and is gone before it is seen.</summary>
    [Fact]
    public void EveryKindHasABlueprint()
    {
        Assert.All(Enum.GetValues<ObjectType>(), type => Assert.Equal(type != ObjectType.None, Library.MaxHealthOf(type) > 0));
        Assert.All(Enum.GetValues<ProtectionType>(), type => Assert.Equal(type != ProtectionType.None, Library.MaxHealthOf(type) > 0));
        Assert.All(Enum.GetValues<WallType>(), type => Assert.NotNull(Library.Blueprints![type]));
        Assert.All(Enum.GetValues<TeleportType>(), type => Assert.NotNull(Library.Blueprints![type]));
    }

    [Fact]
    public void RulesFollowKindAndHealth()
    {
        ObjectProperties[] levels = [new(), new(), new()];
        Library.Blueprints!.objects[ObjectType.Candle] = new ObjectBlueprint { properties = [.. levels] };
        var accessor = new ObjectBlueprintAccessor();

        foreach (var (health, level) in new[] { (0, 0), (1, 0), (2, 1), (3, 2), (7, 2) })
            Assert.Same(levels[level], accessor.Update(ObjectType.Candle, health));
        Assert.NotSame(levels[2], accessor.Update(ObjectType.Mirror, 7));
    }
}
