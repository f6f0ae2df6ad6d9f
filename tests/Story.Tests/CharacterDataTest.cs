using Modules.Story;
using static Modules.Story.CharacterBodyPart;
using static Modules.Story.CharacterCustomizationCategory;

namespace Story.Tests;

public class CharacterDataTest
{
    [Fact]
    public void ClothesChangeWithoutTheBodyAndOnlyWithinOneGender()
    {
        var anna = Dressed(CharacterGender.Female, (Hat, "straw"), (Eyes, "green"), (Shirt, "blue"));
        var clara = Dressed(CharacterGender.Female, (Limbs, "long"), (Dress, "red"), (Hairstyles, "bun"));
        var paul = Dressed(CharacterGender.Male, (Dress, "black"));

        anna.SetSubset(paul.GetSubset(Clothes), Clothes);
        Assert.Equal("straw green blue", Look(anna));
        anna.SetSubset(clara.GetSubset(Clothes), Clothes);
        Assert.Equal("green red bun", Look(anna));

        clara.SkinParts[1].characterSkinPart = "torn";
        Assert.Equal("green red bun", Look(anna));
        Assert.Equal((0x30001, 0x6000D), ((int)Shirt, (int)VietnameseHat));
    }

    static CharacterData Dressed(CharacterGender gender, params (CharacterBodyPart part, string skin)[] parts)
    {
        var character = new CharacterData { gender = gender };
        character.SetParts([.. parts.Select(part => new CharacterSkinPart(part.part, part.skin))]);
        return character;
    }

    static string Look(CharacterData character) => string.Join(" ", character.SkinParts.Select(part => part.characterSkinPart));
}
