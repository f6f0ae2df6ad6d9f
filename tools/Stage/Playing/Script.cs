namespace Stage;

/// <summary>A parsed script, with the seed of this play if it has a range of them.</summary>
sealed record Script(string File, IReadOnlyList<ScriptLine> Lines, int? Seed = null)
{
    internal bool TakesPictures => Lines.Any(line => line.Text.Split(' ')[0] is "shot" or "film");
}
