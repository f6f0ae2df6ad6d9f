/*
 * Reads each sample into its record, writes the record out again and compares the two JSON trees.
 * A member that the record lacks already fails at reading; one that is lost or altered on the way
 * fails in AssertContains.
 */
using Engine.Formats;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Engine.Tests.Formats;

/// <summary>The samples show what the content build writes and the engine reads; each must fit its record to the last member.</summary>
public class FormatSamplesTest
{
    [Theory]
    [InlineData("content", typeof(ContentIndex))]
    [InlineData("atlas", typeof(AtlasRecord))]
    [InlineData("skeleton", typeof(SkeletonRecord))]
    [InlineData("clip", typeof(ClipRecord))]
    [InlineData("font", typeof(FontRecord))]
    [InlineData("texts", typeof(TextsRecord))]
    public void EverySampleMemberIsReadAndWrittenAgain(string sample, Type record)
    {
        var text = File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Formats", "Samples", sample + ".json"));
        // Json.NET skips unknown members by default; this setting makes them an exception.
        var settings = new JsonSerializerSettings { MissingMemberHandling = MissingMemberHandling.Error };

        var read = JsonConvert.DeserializeObject(text, record, settings);

        AssertContains(JToken.Parse(JsonConvert.SerializeObject(read)), JToken.Parse(text));
    }

    /// <summary>
    /// Walks along the sample, so members or items that are written in addition pass. Numbers must
    /// agree in kind too: a float member is written as 1.0, which does not equal a 1 in the sample.
    /// </summary>
    static void AssertContains(JToken written, JToken sample)
    {
        if (sample is JObject members)
            foreach (var member in members.Properties())
                AssertContains(written[member.Name]!, member.Value);
        else if (sample is JArray items)
            for (var i = 0; i < items.Count; i++)
                AssertContains(written[i]!, items[i]);
        else
            Assert.True(JToken.DeepEquals(written, sample), $"{sample.Path}: {written} instead of {sample}");
    }
}
