namespace Engine;

/// <summary>How much an entry of the log matters.</summary>
public enum LogLevel
{
    Debug,
    Info,
    Warning,
    Error,
}
