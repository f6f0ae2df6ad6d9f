using Newtonsoft.Json.Serialization;

namespace Engine.Storage;

/// <summary>Refuses files whose records point at one another: stored data is a tree, and a ring would never end.</summary>
sealed class NoReferences : IReferenceResolver
{
    public object ResolveReference(object context, string reference) => throw new InvalidDataException("Stored data holds no references.");

    public string GetReference(object context, object value) => throw new InvalidOperationException("Stored data holds no references.");

    public bool IsReferenced(object context, object value) => false;

    public void AddReference(object context, string reference, object value) { }
}
