/*
 * Holds a picture path with header and description texts, and serves as the base of
 * ResultChoosesSettingsDescription, whose copy constructor relies on this one for these fields.
 */
using Engine;

namespace Modules.Story;

/// <summary>Describes a choice in a story's catalogue data.</summary>
public class ChoosesSettingDescription
{
    public string spritePath = "";
    [Stored] LocalizedStringSet headerTexts = new();
    [Stored] LocalizedStringSet descriptionTexts = new();

    public ChoosesSettingDescription() { }

    public ChoosesSettingDescription(ChoosesSettingDescription other)
    {
        spritePath = other.spritePath;
        // Both text sets are built anew, so the copy does not share the set objects.
        headerTexts = new LocalizedStringSet(other.headerTexts);
        descriptionTexts = new LocalizedStringSet(other.descriptionTexts);
    }

    public LocalizedStringSet HeaderTexts => headerTexts;

    public LocalizedStringSet DescriptionTexts => descriptionTexts;
}
