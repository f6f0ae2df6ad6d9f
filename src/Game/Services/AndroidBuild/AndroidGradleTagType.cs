namespace Quenlith.Services;

/// <summary>The insertion points of the gradle template.</summary>
public enum AndroidGradleTagType
{
    Dependencies = 0,
    Repositories = 1,
    PluginsAbove = 2,
    PluginsBelow = 3,
    BuildScriptDependencies = 4,
    BuildScriptRepositories = 5,
}
