namespace Modules.Match3.Data;

/// <summary>A gift holds one booster of each kind but the colour ball.</summary>
public class GiftGeneratorDataCreator : IGeneratorDataCreator
{
    public GeneratorData CreateDefault()
    {
        List<GeneratedBoardObjectData> slots =
        [
            Booster(ObjectType.RocketBooster, 0.34f),
            Booster(ObjectType.Bomb, 0.2f),
            Booster(ObjectType.HorizontalCracker, 0.23f),
            Booster(ObjectType.VerticalCracker, 0.23f),
        ];
        return new GeneratorData(slots.Count, slots);
    }

    static GeneratedBoardObjectData Booster(ObjectType type, float chance) =>
        new(new BoardObjectData(type, ObjectColor.Violet), chance, minCount: 1, maxCount: 1);
}
