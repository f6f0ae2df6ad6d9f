namespace Stage;

/// <summary>What is to be played, line by line; with the seed that this play is for, if there are several.</summary>
sealed record Script(string File, IReadOnlyList<ScriptLine> Lines, int? Seed = null)
{
    internal bool TakesPictures => Lines.Any(line => line.Text.Split(' ')[0] is "shot" or "film");
}
