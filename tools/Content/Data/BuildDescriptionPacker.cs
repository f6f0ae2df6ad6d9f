using Content.Building;
using Engine.Formats;
using Newtonsoft.Json;

namespace Content.Data;

/// <summary>Writes the description of the build, which the game reads both as a resource and as a file.</summary>
sealed class BuildDescriptionPacker(string buildNumber) : IPacker
{
    const string Resource = "build_info";
    const string File = $"Resources/{Resource}.json";

    public IEnumerable<Product> Plan(SourceTree sources)
    {
        var description = new Dictionary<string, string> { ["BuildNumber"] = buildNumber };
        yield return new Product("build description", new SourceKey().Add(JsonConvert.SerializeObject(description)), output =>
        {
            output.Entries.data.Add(new DataRecord { path = Resource, file = output.WriteRecord(File, description) });
            output.Assets.Add(Resource + ".json");
        });
    }
}
