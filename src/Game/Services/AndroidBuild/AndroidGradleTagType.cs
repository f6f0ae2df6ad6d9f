namespace Quenlith.Services;

/// <summary>The places of the gradle template at which lines can be inserted.</summary>
public enum AndroidGradleTagType
{
    Dependencies = 0,
    Repositories = 1,
    PluginsAbove = 2,
    PluginsBelow = 3,
    BuildScriptDependencies = 4,
    BuildScriptRepositories = 5,
}
