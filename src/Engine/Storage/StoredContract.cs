using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Engine.Storage;

/// <summary>The serialization contract shared by the JSON and the binary format.</summary>
sealed class StoredContract : DefaultContractResolver
{
    static readonly StoredContract shared = new();
    static readonly JsonConverter[] converters = [new GridConverter()];

    /// <summary>A serializer for files of this root type, which accepts only allow-listed types and no references.</summary>
    public static JsonSerializer SerializerFor(Type root) => JsonSerializer.Create(new JsonSerializerSettings
    {
        ContractResolver = shared,
        Converters = converters,
        SerializationBinder = KnownRecords.Of(root),
        TypeNameHandling = TypeNameHandling.Auto,
        ReferenceResolverProvider = () => new NoReferences(),
        ObjectCreationHandling = ObjectCreationHandling.Replace,
        DateParseHandling = DateParseHandling.None,
        CheckAdditionalContent = true,
        MaxDepth = 64,
    });

    protected override List<MemberInfo> GetSerializableMembers(Type objectType) => [.. StoredFields.Of(objectType)];

    protected override JsonProperty CreateProperty(MemberInfo member, MemberSerialization memberSerialization)
    {
        var property = base.CreateProperty(member, MemberSerialization.Fields);
        if (member.DeclaringType?.Namespace == "System.Numerics")
            property.PropertyName = char.ToLowerInvariant(member.Name[0]) + member.Name[1..];
        return property;
    }

    protected override JsonDictionaryContract CreateDictionaryContract(Type objectType)
    {
        var contract = base.CreateDictionaryContract(objectType);
        if (contract.DictionaryKeyType is { IsEnum: true } keys)
            contract.DictionaryKeyResolver = name => Enum.Format(keys, Enum.Parse(keys, name), "D");
        return contract;
    }
}
