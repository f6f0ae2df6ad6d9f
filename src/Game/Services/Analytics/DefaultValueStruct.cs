namespace Quenlith.Services;

/// <summary>What a remote value is until it has been fetched. The description is for whoever edits it.</summary>
public readonly record struct DefaultValueStruct(string key, string value, string description = "");
