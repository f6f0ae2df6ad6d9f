namespace Modules.Story;

/// <summary>What the phone is to show for one state, in the story language.</summary>
public readonly record struct PhoneActionInfo(string CharacterName, string Message, PhoneData PhoneData)
{
    public static PhoneActionInfo Of(StateData state) =>
        new(state.bubbleData.AuthorNames.Current, state.bubbleData.Replics.Current, state.phoneData ?? new PhoneData());
}
