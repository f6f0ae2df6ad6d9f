namespace Quenlith.Services;

/// <summary>One line for the gradle template, and the place at which it goes.</summary>
public sealed record AndroidGradleElement(AndroidGradleTagType type = AndroidGradleTagType.Dependencies, string additionalText = "");
