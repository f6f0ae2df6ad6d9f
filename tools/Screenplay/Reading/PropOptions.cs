using System.Numerics;
using Engine.Text;
using Engine.Tweens;
using Modules.Story;

namespace Screenplay;

/// <summary>Reads the clauses that say where a thing stands and how it looks.</summary>
static class PropOptions
{
    static readonly Dictionary<string, float> depths = new()
    {
        ["far"] = Lens.PlaceDepth - 1,
        ["behind"] = Lens.BehindDepth,
        ["front"] = Lens.FrontDepth,
    };

    /// <summary>Whether the option places the thing anew, rather than changing its look.</summary>
    internal static bool Read(Prop prop, Words words, StoryAssets assets)
    {
        if (AcceptPose(prop, words))
            return true;
        if (AcceptLook(prop, words, assets))
            return false;

        throw new ScreenplayException($"'{words.TakeRest()}' is no option of '{prop.Declaration.Name}'");
    }

    static bool AcceptPose(Prop prop, Words words)
    {
        if (words.Accept("at"))
            prop.At = words.TakePoint();
        else if (words.AcceptOneOf(depths.Keys) is { } depth)
            prop.Depth = depths[depth];
        else if (words.Accept("depth"))
            prop.Depth = words.TakeNumber();
        else if (words.Accept("scale"))
            prop.Scale = TakeScale(words);
        else if (words.Accept("turned"))
            prop.Record.rotation = words.TakeNumber();
        else if (words.AcceptOneOf(["mirrored", "unmirrored"]) is { } side)
            prop.Record.leftOriented = side == "mirrored";
        else if (words.AcceptOneOf(["blurred", "sharp"]) is { } focus)
            prop.IsBlurred = focus == "blurred";
        else
            return false;
        return true;
    }

    internal static Vector2 TakeScale(Words words)
    {
        var across = words.TakeNumber();
        return new Vector2(across, words.HasNumber ? words.TakeNumber() : across);
    }

    static bool AcceptLook(Prop prop, Words words, StoryAssets assets)
    {
        if (prop.CanBeTinted && words.Accept("tint"))
            prop.Tint = words.TakeColor();
        else if (prop.Record is StateSpriteObjectData sprite && words.Accept("scroll"))
            sprite.scrollVelocity = words.TakePoint();
        else if (prop.Record is StateAnimatedObjectData puppet && words.Accept("plays"))
            puppet.animationData = words.Accept("nothing") ? new() : ObjectDirections.TakeAnimations(words, assets.Puppets[prop.Declaration.Name!]);
        else
            return prop.Record is StateTextObjectData sign && AcceptLettering(sign, words);
        return true;
    }

    static bool AcceptLettering(StateTextObjectData sign, Words words)
    {
        if (words.Accept("size"))
            sign.size = words.TakeAmount();
        else if (words.Accept("box"))
            sign.rectSize = words.TakePoint();
        else if (words.Accept("spacing"))
            sign.characterSpacing = words.TakeNumber();
        else if (words.Accept("leading"))
            sign.lineSpacing = words.TakeNumber();
        else if (words.Accept("align"))
            sign.textAlignment = (int)(words.Take<TextAlignment>("alignment") | words.Take<TextAlignment>("alignment"));
        else if (words.Accept("scramble"))
            sign.scrambleMode = words.Take<Scramble>("way to scramble");
        else
            return false;
        return true;
    }
}
