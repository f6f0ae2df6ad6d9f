/*
 * Extends an answer with a photo flag and selfie settings; its copy constructor has the base copy
 * the common fields first.
 */
using Engine;

namespace Modules.Story;

/// <summary>An answer given on the phone.</summary>
public class PhoneAnswerData : AnswerData
{
    public bool answerWithPhoto;
    [Stored] List<SelfieSettingsData> selfieSettingsData = [];

    public PhoneAnswerData() { }

    public PhoneAnswerData(PhoneAnswerData other) : base(other)
    {
        answerWithPhoto = other.answerWithPhoto;
        // Creates a new item for each setting, so editing a copied selfie leaves the source alone.
        selfieSettingsData.CopyFrom(other.selfieSettingsData, static item => new SelfieSettingsData(item));
    }

    public List<SelfieSettingsData> SelfieSettingsData => selfieSettingsData;
}
