using Quenlith.Services;

namespace Quenlith.Tests;

/// <summary>Stands in for a class of the platform: takes every call, notes it and answers what it is told to.</summary>
sealed class RecordingPlatform : IPlatformClass
{
    internal readonly List<(string Method, object?[] Arguments)> calls = [];
    internal readonly Dictionary<string, object?> answers = [];

    public object? Call(string methodName, object?[] args)
    {
        calls.Add((methodName, args));
        return answers.GetValueOrDefault(methodName);
    }

    public object? Get(string fieldName) => answers.GetValueOrDefault(fieldName);
}
