using Modules.Story;

namespace Content.Portraits;

/// <summary>The subject of a portrait: a character's look at one moment of an animation.</summary>
sealed record Sitter(CharacterData Look, string Animation, float Time = 0)
{
    public const string Notation = "NAME[/OUTFIT][+SKIN ...][@MOOD.GESTURE or @ANIMATION][@SECONDS]";

    /// <summary>The skins to merge in their order, with the mask that they call for.</summary>
    public IEnumerable<string> Skins => Look.SkinParts
        .Select(part => part.characterSkinPart)
        .Append(BaseCharacter.MaskFor(Look.SkinParts.Select(part => part.bodyPart)))
        .OfType<string>();

    /// <summary>Reads the <see cref="Notation"/>, as in "Mara/ball+Hat/tiara@Happy.Wave". A further skin replaces that of its part.</summary>
    /// <exception cref="FormatException">The person or the outfit is unknown.</exception>
    public static Sitter Parse(string text)
    {
        var parts = text.Split('@');
        var skins = parts[0].Split('+');
        var names = skins[0].Split('/');
        var person = Cast.All.FirstOrDefault(person => person.Name == names[0] && names.Skip(1).All(person.Outfits.ContainsKey))
            ?? throw new FormatException($"a person and an outfit of the cast instead of '{skins[0]}'");

        var look = person.Look(names.ElementAtOrDefault(1));
        foreach (var added in skins.Skip(1).Select(CharacterSkinPart.Named))
        {
            look.SkinParts.RemoveAll(part => part.bodyPart == added.bodyPart);
            look.SkinParts.Add(added);
        }

        var pose = parts.ElementAtOrDefault(1) ?? CharacterPoses.Default;
        var animation = pose.Split('.') is [var mood, var gesture] ? CharacterPoses.Idle(mood, gesture) : pose;
        return new Sitter(look, animation, parts is [_, _, var time] ? float.Parse(time) : 0);
    }
}
