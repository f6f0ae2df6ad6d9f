namespace Modules.Match3;

/// <summary>A part of a big object: its description and what draws it.</summary>
public sealed record BigObjectPart(BigObjectWithPartsInfo PartInfo, BigObjectPartObject Part) : IEntityLocker;
