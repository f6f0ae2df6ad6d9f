/*
 * Supplies the gradle lines that go into the Android template and maps each insertion point to the
 * placeholder that marks it. AndroidSettingUtils.AddGradleElements asks GetTagByType for the
 * placeholder, inserts a line above it, and skips the element when the answer is empty.
 */
using Modules.Logging;

namespace Quenlith.Services;

/// <summary>What every Android build needs in its gradle template, whichever services it has.</summary>
public sealed class GradleBuldSettings : AndroidServiceSettings<GradleBuldSettings>
{
    /// <summary>
    /// Each entry but the last must end in the tab that SplitString cuts at, or it would run into
    /// the next one. These pieces give five lines, the third of them a gradle comment.
    /// </summary>
    const string DEPENDENCIES_GRADLE_ELEMENTS = "compile \"com.android.support:appcompat-v7:$SUPPORT_V7\"\t"
        + "compile \"com.android.support:support-compat:$SUPPORT_V7\"\t"
        + "//compile 'com.google.firebase:firebase-core:16.0.8'\t"
        + "compile 'com.google.code.gson:gson:2.8.2'\t"
        + "compile 'org.jsoup:jsoup:1.8.3'";

    public string[] files = [];

    public static string[] DependenciesGradleElements => AndroidSettingUtils.SplitString(DEPENDENCIES_GRADLE_ELEMENTS);

    /// <summary>
    /// Built anew at each access, so changing a returned dictionary doesn't affect later lookups.
    /// </summary>
    public static Dictionary<AndroidGradleTagType, string> TagsInfos => new()
    {
        [AndroidGradleTagType.Dependencies] = AndroidGradleTagString.DEPENDENCIES,
        [AndroidGradleTagType.Repositories] = AndroidGradleTagString.REPOSITORIES,
        [AndroidGradleTagType.PluginsAbove] = AndroidGradleTagString.PLUGINSABOVE,
        [AndroidGradleTagType.PluginsBelow] = AndroidGradleTagString.PLUGINSBELOW,
        [AndroidGradleTagType.BuildScriptDependencies] = AndroidGradleTagString.BUILDSCRIPTDEPENDENCIES,
        [AndroidGradleTagType.BuildScriptRepositories] = AndroidGradleTagString.BUILDSCRIPTREPOSITORIES,
    };

    public static string[] Files() => Instance.files;

    /// <summary>The placeholder of an insertion point; logs an error and returns an empty string for an unknown one.</summary>
    public static string GetTagByType(AndroidGradleTagType type)
    {
        if (TagsInfos.TryGetValue(type, out var tag))
            return tag;

        CustomDebug.LogError($"Tag {type} not found");
        return "";
    }
}
