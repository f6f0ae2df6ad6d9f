namespace Quenlith.Story;

/// <summary>The messages on a phone, by the contact's id.</summary>
public class PhoneDescriptor
{
    public string? phoneId;
    public Dictionary<string, List<MessageDescriptor>> contactsDictionary = [];
}
