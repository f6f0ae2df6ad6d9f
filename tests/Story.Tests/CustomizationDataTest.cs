using Modules.Story;

namespace Story.Tests;

public class CustomizationDataTest
{
    [Fact]
    public void ACopySharesTheOptionsAndOwnsItsRulesAndReactions()
    {
        var women = new CharacterCustomizationGenderData { dataEnumType = CharacterGender.Female, Datas = { new() } };
        women.characterCustomizationAnimationData.idleData.Datas.Add("idle");
        women.clothMatchingData.CategoryClothMatchingDatas.Add(new()
        {
            CharacterPartMatchData = { new() { dataEnumType = CharacterPartCategory.Top, clothMatchingType = ClothMatchingType.NoMatch } },
        });

        var copy = new CharacterCustomizationData(new CharacterCustomizationData { GenderDatas = { women } }).GenderDatas.Single();
        women.characterCustomizationAnimationData.idleData.Datas.Clear();
        women.clothMatchingData.CategoryClothMatchingDatas[0].CharacterPartMatchData[0].clothMatchingType = ClothMatchingType.Match;

        var rule = copy.clothMatchingData.CategoryClothMatchingDatas.Single().CharacterPartMatchData.Single();
        Assert.Equal(CharacterGender.Female, copy.dataEnumType);
        Assert.Same(women.Datas[0], copy.Datas.Single());
        Assert.Equal(["idle"], copy.characterCustomizationAnimationData.idleData.Datas);
        Assert.Equal((CharacterPartCategory.Top, ClothMatchingType.NoMatch), (rule.dataEnumType, rule.clothMatchingType));
    }
}
