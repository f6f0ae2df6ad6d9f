namespace Stage;

/// <summary>One command of a script.</summary>
sealed record ScriptLine(int Number, string Text, Action<Player> Play);
