using Modules.Story;
using SkiaSharp;

namespace Content.Portraits;

/// <summary>Many portraits side by side, to judge drawings and poses by.</summary>
sealed record ContactSheet(SKRect View, int Columns, IReadOnlyList<Sitter> Sitters)
{
    public const string Names = "cast, moods, tones, garments [PREFIX ...]";

    /// <summary>The moment at which every gesture swings furthest.</summary>
    const float Extreme = 0.25f;

    static readonly SKRect whole = new(-470, -1900, 470, 40);
    static readonly SKRect half = new(-430, -1880, 430, -740);
    static readonly SKRect face = new(-220, -1870, 260, -1300);
    static readonly SKColor[] backgrounds = [0xffb98aa0, 0xffa9809e];

    /// <summary>One of the <see cref="Names"/>, or the view "whole", "half" or "face" of the sitters that follow.</summary>
    public static ContactSheet Of(string name, string[] sitters, PortraitPainter painter) => name switch
    {
        "cast" => new(whole, 9, [.. Cast.All.SelectMany(person => person.Outfits.Keys.Select(outfit => Standing(person.Look(outfit))))]),
        "moods" => new(face with { Bottom = -1200 }, CharacterPoses.Moods.Count,
            [.. Cast.All.SelectMany(person => CharacterPoses.Moods.Select(mood => new Sitter(person.Look(), CharacterPoses.Idle(mood))))]),
        "tones" => new(face, HairTones.All.Count, [.. SkinTones.All.SelectMany(skin => HairTones.All.Select(hair =>
            Standing((Cast.Mara with { Skin = skin, Hair = hair }).Look())))]),
        "garments" => new(whole, 2 * (CharacterPoses.Gestures.Count + 1),
            [.. Garments(painter, Cast.Mara, sitters), .. Garments(painter, Cast.Marco, sitters)]),
        "whole" or "half" or "face" => new(name == "whole" ? whole : name == "half" ? half : face,
            sitters.Length <= 4 ? sitters.Length : (int)Math.Ceiling(Math.Sqrt(sitters.Length * (name == "whole" ? 2.5 : 1.5))),
            [.. sitters.Select(Sitter.Parse)]),
        _ => throw new FormatException($"{Names}, whole, half or face instead of '{name}'"),
    };

    public byte[] ToPng(PortraitPainter painter, int width)
    {
        var cell = new SKSizeI(width / Columns, (int)(width / Columns * View.Height / View.Width));
        var portraits = Sitters.AsParallel().AsOrdered().Select(sitter => painter.Portray(sitter, View, cell)).ToList();
        using var sheet = SKSurface.Create(new SKImageInfo(width, cell.Height * ((portraits.Count + Columns - 1) / Columns)));
        sheet.Canvas.Clear(backgrounds[0]);
        for (var i = 0; i < portraits.Count; i++)
        {
            var area = SKRect.Create(i % Columns * cell.Width, i / Columns * cell.Height, cell.Width, cell.Height);
            using var background = new SKPaint { Color = backgrounds[(i % Columns + i / Columns) % 2] };
            sheet.Canvas.DrawRect(area, background);
            sheet.Canvas.DrawImage(portraits[i], area, SKSamplingOptions.Default);
        }

        using var image = sheet.Snapshot();
        return image.Encode(SKEncodedImageFormat.Png, 100).ToArray();
    }

    static Sitter Standing(CharacterData look) => new(look, CharacterPoses.Idle("Happy", "Hip"));

    /// <summary>
    /// Every garment and hairstyle, or those with one of the prefixes, in every gesture and in the widest stride of the walk.
    /// </summary>
    static IEnumerable<Sitter> Garments(PortraitPainter painter, Person model, string[] prefixes) =>
        from skin in painter.Figure(model.Gender).SkinNames
        where Enum.TryParse<CharacterBodyPart>(skin.Split('/')[0], out var part) && part.IsCloth()
        where prefixes.Length == 0 || prefixes.Any(prefix => skin.StartsWith(prefix, StringComparison.Ordinal))
        from animation in CharacterPoses.Gestures.Select(gesture => CharacterPoses.Idle(gesture: gesture)).Append(CharacterPoses.Walk())
        select new Sitter(model.Wearing(skin), animation, Extreme);
}
