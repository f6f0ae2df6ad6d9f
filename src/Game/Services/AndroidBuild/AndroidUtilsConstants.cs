namespace Quenlith.Services;

/// <summary>Constants shared by the tools for an Android build.</summary>
public static class AndroidUtilsConstants
{
    /// <summary>Separates the lines in a constant text of gradle lines.</summary>
    public const char GRADLE_SEPARATOR = '\t';

    /// <summary>The gradle template, below the project's data folder.</summary>
    public const string GRADLE_FILE_PATH = "Plugins/Android/mainTemplate.gradle";
}
