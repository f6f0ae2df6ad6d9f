namespace Modules.Match3;

/// <summary>Marks a colour that is chosen without its alpha. Not used by the game.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class HideAlphaAttribute : Attribute;
