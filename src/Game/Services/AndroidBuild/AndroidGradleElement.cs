namespace Quenlith.Services;

/// <summary>One line for the gradle template, and where to insert it.</summary>
public sealed record AndroidGradleElement(AndroidGradleTagType type = AndroidGradleTagType.Dependencies, string additionalText = "");
