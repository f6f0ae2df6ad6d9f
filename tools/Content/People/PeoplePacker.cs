using Content.Building;
using Content.Pictures;
using Modules.Story;

namespace Content.People;

/// <summary>Packs the woman and the man: a skeleton each, and atlases that are painted again only when one of their pieces changed.</summary>
sealed class PeoplePacker : IPacker
{
    public IEnumerable<Product> Plan(SourceTree sources) =>
        Enum.GetValues<CharacterGender>()
            .Where(gender => File.Exists(FigureSource.FileOf(sources.Root, gender)))
            .SelectMany(gender => Plan(sources, new FigureSource(sources.Root, gender)));

    /// <summary>A key that changes with the painting code and with every pen file.</summary>
    public static SourceKey KeyOfAll(SourceTree sources) =>
        sources.Files(FigureSource.Folder, "*.pen").Aggregate(KeyOfCode(sources), (key, file) => key.AddFile(file));

    static SourceKey KeyOfCode(SourceTree sources) => sources.KeyWithCode("tools/Content/Pen", "tools/Content/People", "tools/Content/Pictures");

    static IEnumerable<Product> Plan(SourceTree sources, FigureSource figure)
    {
        yield return new Product($"skeleton {figure.Path}", KeyOfAll(sources), output =>
        {
            output.Entries.skeletons.Add(output.WriteRecord($"skeletons/{figure.Path}.json", figure.ToRecord(_ => true)));
            output.Assets.Add(figure.Path + ".json");
        });

        var common = KeyOfCode(sources).Add(string.Join('\n', figure.Palettes)).ToString();
        foreach (var pieces in figure.Pieces.GroupBy(piece => $"{figure.Path}/{piece.Atlas}"))
        {
            var key = pieces.Aggregate(new SourceKey().Add(common), (sum, piece) => piece.Source.AddTo(sum.Add($"{piece.Path} {piece.Density}")));
            yield return new Product($"atlas {pieces.Key}", key, output => Atlas.Write(output, pieces.Key, density: 1,
                [.. pieces.AsParallel().AsOrdered().Where(piece => !piece.Bounds.IsEmpty).Select(piece => piece.ToSprite())]));
        }
    }
}
