namespace Quenlith.Services;

/// <summary>The manifest entries and gradle lines that one service adds to an Android build.</summary>
public sealed class AndroidBuildSettings
{
    readonly List<AndroidGradleElement> androidGradleElements = [];

    public AndroidManifestElement[] AndroidManifestElements { get; set; } = [];

    /// <summary>Whether the build starts from the service's built-in gradle lines.</summary>
    public bool IsUseStartGradleElements { get; set; } = true;

    public AndroidGradleElement[] AndroidGradleElements => [.. androidGradleElements];

    public void SetKeysToManifest(string[]? keys)
    {
        foreach (var element in AndroidManifestElements)
            element.SetValues(keys);
    }

    /// <summary>Forgets the gradle lines.</summary>
    public void Reset() => androidGradleElements.Clear();

    public void AddGradleElements(AndroidGradleTagType type, string[] lines) =>
        androidGradleElements.AddRange(lines.Select(line => new AndroidGradleElement(type, line)));
}
