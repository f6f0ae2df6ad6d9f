using Engine;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Quenlith.Services;

namespace Quenlith.Story;

/// <summary>Reads the prices that the remote configuration sets for a story's answers: {"STATE_INDEX": stars}.</summary>
static class RemotePrices
{
    internal static string KeyOf(string state, int answerIndex) => $"{state}_{answerIndex}";

    /// <summary>Null without a readable entry. Prices that are not non-negative integers are logged and skipped.</summary>
    internal static Dictionary<string, int>? Load(StorySettings story)
    {
        var text = QzFirebaseManager.GetRemoteSettingsString(story.RemoteId);
        if (string.IsNullOrEmpty(text))
        {
            Log.Error($"Error remote id in Story: {story.StoryNames.Current}!!!!");
            return null;
        }

        try
        {
            return Read(JObject.Parse(text), story.RemoteId);
        }
        catch (JsonException exception)
        {
            Log.Warning($"Ignoring the remote prices '{story.RemoteId}', which are no JSON object: {exception.Message}");
            return null;
        }
    }

    static Dictionary<string, int> Read(JObject entries, string remoteId)
    {
        var prices = new Dictionary<string, int>();
        foreach (var (key, value) in entries)
        {
            if (value is JValue { Value: long price and >= 0 and <= int.MaxValue })
                prices[key] = (int)price;
            else
                Log.Warning($"Ignoring the remote price '{key}' in '{remoteId}': it is no whole number from 0.");
        }

        return prices;
    }
}
