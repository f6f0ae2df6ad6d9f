namespace Stage.Bot;

/// <summary>The errors that test levels provoke on purpose, each by the start of its text. Any other logged error is a fault.</summary>
static class ExpectedErrors
{
    static readonly Dictionary<string, string[]> byLevel = new()
    {
        ["Test/2"] = ["It's impossible to configure this level without matches"],
    };

    /// <summary>How the board reports a spawner that stays idle.</summary>
    static readonly string[] ofKnownMistakes = ["The spawner in cell"];

    internal static string[] Of(PlayRequest request) => request.HasKnownMistakes ? ofKnownMistakes : byLevel.GetValueOrDefault(request.Level, []);
}
