/*
 * Names the marker texts that show where each kind of added line belongs in the Gradle template; a
 * changed marker has to be changed in the template as well.
 */
namespace Quenlith.Services;

/// <summary>The placeholders in the gradle template, one for each <see cref="AndroidGradleTagType"/>.</summary>
public static class AndroidGradleTagString
{
    public const string DEPENDENCIES = "**CUSTOMDEPENDENCIES**";
    public const string REPOSITORIES = "**CUSTOMREPOSITORIES**";
    public const string PLUGINSABOVE = "**CUSTOMPLUGINSABOVE**";
    public const string PLUGINSBELOW = "**CUSTOMPLUGINSBELOW**";
    public const string BUILDSCRIPTDEPENDENCIES = "**CUSTOMBUILDSCRIPTDEPENDENCIES**";
    public const string BUILDSCRIPTREPOSITORIES = "**CUSTOMBUILDSCRIPTREPOSITORIES**";
}
