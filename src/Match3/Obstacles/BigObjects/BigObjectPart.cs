namespace Modules.Match3;

/// <summary>A part that is still attached to a big object: its description and what draws it.</summary>
public sealed record BigObjectPart(BigObjectWithPartsInfo PartInfo, BigObjectPartObject Part);
