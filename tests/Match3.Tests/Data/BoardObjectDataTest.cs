using Modules.Match3.Data;

namespace Modules.Match3.Tests.Data;

public class BoardObjectDataTest
{
    [Fact]
    public void ACopySharesNothingWithItsSource()
    {
        var rocket = new ToyRocketData(ObjectColor.Red, Direction.Up);
        var source = new BoardObjectData(ObjectType.ToyRocket, ObjectColor.Red, hp: 1)
        {
            Protections = [new() { ProtectionType = ProtectionType.Ice, Health = 2 }],
            bigObjectParts = [ObjectColor.Blue],
            externalData = rocket,
        };

        var copy = new BoardObjectData(source);
        copy.Protections![0].Health = 1;
        copy.bigObjectParts!.Clear();
        ((ToyRocketData)copy.externalData!).ObjectsCount = 1;

        Assert.Equal((2, ObjectColor.Blue, 20), (source.Protections[0].Health, source.bigObjectParts[0], rocket.ObjectsCount));
    }

    /// <summary>Layers change while an object stays what it is; external data counts as its identity.</summary>
    [Fact]
    public void ObjectsAreEqualWhateverLiesOnThem()
    {
        var rocket = new ToyRocketData(ObjectColor.Red, Direction.Up);
        var bare = new BoardObjectData(ObjectType.ToyRocket, ObjectColor.Red, hp: 1) { externalData = rocket };

        Assert.True(bare.Equals(new BoardObjectData(ObjectType.ToyRocket, ObjectColor.Red, 1) { externalData = rocket, Protections = [new()] }));
        Assert.False(bare.Equals(new BoardObjectData(bare)));
    }
}
