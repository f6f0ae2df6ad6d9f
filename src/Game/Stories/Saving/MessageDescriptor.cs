using Newtonsoft.Json.Linq;

namespace Quenlith.Story;

/// <summary>A message on a phone: who sent it, and what it holds.</summary>
public class MessageDescriptor
{
    public string? characterId;
    public JToken? messageObject;
}
