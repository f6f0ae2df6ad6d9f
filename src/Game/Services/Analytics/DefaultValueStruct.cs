namespace Quenlith.Services;

/// <summary>A remote value's default, used until a fetch succeeds. The description is only for editors.</summary>
public readonly record struct DefaultValueStruct(string key, string value, string description = "");
