namespace Stage;

/// <summary>A line of a script can't be read or has failed; the message says why.</summary>
sealed class ScriptException(string message) : Exception(message);
